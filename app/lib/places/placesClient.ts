import { platformName } from '@tarvilo/base';
import { askService } from '../api/askService';
import { manifest } from '../manifest';
import { settings } from '../settings';
import { PLACES_HELPER_CONST } from '../texts/placesHelperConst';
import { type PlacePrediction } from './suggestions';

interface FoundPlaces {
  suggestions?: {
    placePrediction: {
      placeId: string;
      structuredFormat: { mainText: { text: string }; secondaryText?: { text: string } };
    };
  }[];
}

interface PlaceRecord {
  location: PlaceDetails['location'];
  addressComponents?: { longText: string; types: string[] }[];
}

export interface PlaceDetails {
  location: { latitude: number; longitude: number };
  addressComponents: { name: string; types: string[] }[];
}

/** The maps service: suggests places for a typed text, and looks up their positions. */
export const placesClient = {
  async getPredictions(input: string): Promise<PlacePrediction[]> {
    const { suggestions = [] } = await ask<FoundPlaces>(':autocomplete', {
      method: 'POST',
      body: JSON.stringify({ input, includedRegionCodes: [PLACES_HELPER_CONST.COUNTRY_INITIALS] }),
    });
    return suggestions.map(({ placePrediction: { placeId, structuredFormat } }) => ({
      placeID: placeId,
      primaryText: structuredFormat.mainText.text,
      secondaryText: structuredFormat.secondaryText?.text,
    }));
  },

  async lookUp(placeID: string): Promise<PlaceDetails> {
    const { location, addressComponents = [] } = await ask<PlaceRecord>(
      `/${encodeURIComponent(placeID)}`,
      { headers: { 'X-Goog-FieldMask': 'location,addressComponents' } },
    );
    return {
      location,
      addressComponents: addressComponents.map(({ longText, types }) => ({
        name: longText,
        types,
      })),
    };
  },
};

const ask = <Answer>(path: string, request: RequestInit) =>
  askService<Answer>(`${settings.placesHost}/v1/places${path}`, {
    ...request,
    headers: {
      'Content-Type': 'application/json',
      'X-Goog-Api-Key': manifest.PLACES_API_KEY[platformName],
      ...request.headers,
    },
  });
