export interface MapsQuery {
  /** A name or a position. */
  q: string;
  /** Where to look for a name: latitude and longitude. */
  center?: string;
}
