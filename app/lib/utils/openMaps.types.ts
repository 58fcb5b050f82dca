export interface MapsQuery {
  /** A name or a position. */
  q: string;
  /** Where to search for the name: latitude and longitude. */
  center?: string;
}
