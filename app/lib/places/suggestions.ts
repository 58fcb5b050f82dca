/** One of the chain's own place suggestions. */
export interface AutoSuggestion {
  description?: string;
  subHeading?: string;
  /** What kind of place it is: "city", "airport", "Metro Station", "property" … */
  enty?: string;
  city?: string;
  locality?: string;
  latitude?: number;
  longitude?: number;
  /**
   * The position as "latitude,longitude". This field is more reliable than `latitude` and
   * `longitude`.
   */
  ltln?: string;
  /** The path of a hotel's page: "/hotels-in-<city>/<hotel>.html". */
  turl?: string;
}

export interface AutoSuggestReply {
  /** If false, the app asks the maps service instead. */
  response: boolean;
  suggestions?: AutoSuggestion[];
  // The app sends these fields back with the search if the guest chooses one of these suggestions.
  query?: string;
  tId?: string;
  st?: number;
  qt?: number;
  /** How long the answer took, in milliseconds. */
  time: number;
}

/** A suggestion of the maps service. Its position must be looked up. */
export interface PlacePrediction {
  placeID: string;
  primaryText: string;
  secondaryText?: string;
}

export type PlaceSuggestion = AutoSuggestion | PlacePrediction;

export function isPrediction(row: PlaceSuggestion): row is PlacePrediction {
  return 'placeID' in row;
}

/** True for a hotel. The kind may begin with a capital or a small letter. */
export function isProperty(kind?: string) {
  return kind === 'property' || kind === 'Property';
}

export function getPosition({ latitude, longitude, ltln }: AutoSuggestion) {
  if (!ltln) return { latitude, longitude };
  const [north, east] = ltln.split(',').map(Number);
  return { latitude: north, longitude: east };
}
