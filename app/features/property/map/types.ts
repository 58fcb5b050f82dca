export interface Position {
  latitude: number;
  longitude: number;
}

/** The positions that the map must show, and how far they must be from the edges of the map. */
export interface MapView {
  positions: Position[];
  insets: { top: number; right: number; bottom: number; left: number };
}

export interface MapCanvasProps {
  hotel: Position;
  origin?: Position;
  route?: Position[];
  /** The map moves whenever this object is a new one. */
  view: MapView;
}
