/** A row of the chain's own place suggestions. */
export interface AutoSuggestion {
  description?: string;
  subHeading?: string;
  /** What kind of place it is: "city", "airport", "Metro Station", "property" … */
  enty?: string;
  city?: string;
  locality?: string;
  latitude?: number;
  longitude?: number;
  /** The position once more, as "latitude,longitude". It is the better one. */
  ltln?: string;
  /** The path of a hotel's page: "/hotels-in-<city>/<hotel>.html". */
  turl?: string;
}

export interface AutoSuggestReply {
  /** False sends the guest's words on to the maps vendor. */
  response: boolean;
  suggestions?: AutoSuggestion[];
  // Passed back with the search that comes of the answer.
  query?: string;
  tId?: string;
  st?: number;
  qt?: number;
  /** How long the answer took, in milliseconds. */
  time: number;
}

/** A row of the maps vendor. Where it lies is only known after a look-up. */
export interface PlacePrediction {
  placeID: string;
  primaryText: string;
  secondaryText?: string;
}

export type PlaceSuggestion = AutoSuggestion | PlacePrediction;

export function isPrediction(row: PlaceSuggestion): row is PlacePrediction {
  return 'placeID' in row;
}

/** Takes the kind of a place or of a search: both write it in two ways. */
export function isProperty(kind?: string) {
  return kind === 'property' || kind === 'Property';
}

export function getPosition({ latitude, longitude, ltln }: AutoSuggestion) {
  if (!ltln) return { latitude, longitude };
  const [north, east] = ltln.split(',').map(Number);
  return { latitude: north, longitude: east };
}
