type Channels = [red: number, green: number, blue: number];

function channels(colour: string): Channels {
  const value = parseInt(colour.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

function combine(first: string, second: string, rule: (a: number, b: number) => number): string {
  const [red, green, blue] = channels(first);
  const [otherRed, otherGreen, otherBlue] = channels(second);
  const mixed = [rule(red, otherRed), rule(green, otherGreen), rule(blue, otherBlue)];
  return `#${mixed.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;
}

export function mix(first: string, second: string, share: number): string {
  return combine(first, second, (a, b) => a + (b - a) * share);
}

/** The colour of a surface in coloured light. */
export function underLight(surface: string, light: string): string {
  return combine(surface, light, (a, b) => (a * b) / 255);
}

export const lighter = (colour: string, share: number) => mix(colour, '#ffffff', share);
export const darker = (colour: string, share: number) => mix(colour, '#141a2b', share);
