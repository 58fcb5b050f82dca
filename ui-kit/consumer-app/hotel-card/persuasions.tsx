import { type ReactElement } from 'react';
import { Color } from '../../theme/color';
import { Glyph } from '../Glyph';
import { type GlyphName } from '../glyphs';
import { type HotelSearchResult } from '../types';

interface Persuasion {
  lineColor: string;
  /** The tag on the picture: its background, its glyph and the test id of the glyph. */
  pill?: [color: string, glyph: GlyphName, testID: string];
}

/** The look of each reason to book a hotel soon. The keys are the tags that the server sends. */
const persuasions: Partial<Record<string, Persuasion>> = {
  FILLING_FAST: {
    lineColor: Color.PASTEL_RED,
    pill: [Color.REDDISH, 'clock-outline', 'icon-clock'],
  },
  TRENDING: {
    lineColor: Color.PASTEL_RED,
    pill: [Color.BROWNISH_ORANGE_TWO, 'trending-up', 'icon-trending'],
  },
  POPULAR: {
    lineColor: Color.GREY_7B,
    pill: [Color.DARK_BLUE_GREY_TWO, 'star-outline', 'icon-star'],
  },
  BRAND_CATEGORY_HOME: {
    lineColor: Color.BATTLESHIP_GREY_TWO,
    pill: [Color.BRAND_CATEGORY_HOME, 'home-outline', 'icon-home'],
  },
  PEOPLE_LOOKING: { lineColor: Color.GREY_7B },
  LAST_BOOKED: { lineColor: Color.GREY_7B },
};

export interface PersuasionTheme {
  color?: string;
  icon?: ReactElement;
}

export function setPersuasionTheme(propertyTag: string): PersuasionTheme {
  const pill = persuasions[propertyTag]?.pill;
  if (!pill) return {};
  const [color, glyph, testID] = pill;
  return { color, icon: <Glyph name={glyph} size={14} color={Color.WHITE} testID={testID} /> };
}

type Persuasions = Pick<HotelSearchResult, 'primaryPersuasion' | 'secondaryPersuasion'>;

/**
 * Returns the text below the prices and its colour. If the primary persuasion has no tag or no
 * text, the function takes it from the secondary one.
 */
export function getSecondaryPersuasionObject(
  primary: Persuasions['primaryPersuasion'],
  secondary: Persuasions['secondaryPersuasion'],
): { desc?: string; textColor?: string } {
  const tag = primary?.propertyTag || secondary?.propertyTag || '';
  const textColor = persuasions[tag]?.lineColor;
  return textColor ? { desc: primary?.text || secondary?.text, textColor } : {};
}
