export interface Position {
  latitude: number;
  longitude: number;
}

/** What the camera shows, and how far it keeps from the edges of the map. */
export interface MapView {
  positions: Position[];
  insets: { top: number; right: number; bottom: number; left: number };
}

export interface MapCanvasProps {
  hotel: Position;
  /** Where the guest starts from. */
  origin?: Position;
  route?: Position[];
  /** A new one moves the camera. */
  view: MapView;
}
