/*
 * Turns a status key into a label with two colours: a few keys have fixed looks, and others take
 * their label from the key itself. A ready status object passes through untouched.
 */
import { Color } from '../theme/color';

export interface StatusObject {
  key: string;
  value: string;
  textColor?: string | null;
  bgColor?: string | null;
}

const known: Partial<Record<string, { value: string; textColor: string }>> = {
  CANCELLED: { value: 'Cancelled', textColor: Color.PASTEL_RED },
  NO_SHOW: { value: 'No show', textColor: Color.PASTEL_RED },
  TENTATIVE: { value: 'Tentative', textColor: Color.MANGO },
};

export function getStatusObject(key?: string | StatusObject | null): StatusObject | undefined {
  if (!key) return undefined;
  if (typeof key === 'object') return key;
  const { value, textColor } = known[key] ?? {
    value: key.charAt(0) + key.slice(1).toLowerCase(),
    textColor: Color.DARK_SEA_FOAM,
  };
  // `1a` is added as the alpha, about 10%: #d65656 gives #d656561a. So `textColor` must be
  // six-digit hex.
  return { key, value, textColor, bgColor: `${textColor}1a` };
}
