export interface Position {
  latitude: number;
  longitude: number;
}

/** The positions that the map must show, and their distance from its edges. */
export interface MapView {
  positions: Position[];
  insets: { top: number; right: number; bottom: number; left: number };
}

export interface MapCanvasProps {
  hotel: Position;
  /** Start of the route. */
  origin?: Position;
  route?: Position[];
  /** A new object moves the map. */
  view: MapView;
}
