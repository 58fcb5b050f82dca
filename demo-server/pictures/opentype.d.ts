declare module 'opentype.js' {
  /**
   * The outlines of the fonts that we use consist only of these steps. Only "Q", a curve, has a
   * control point (`x1`, `y1`).
   */
  type Step = { type: 'M' | 'L' | 'Q'; x: number; y: number; x1: number; y1: number };
  export type Font = {
    getPath(text: string, x: number, y: number, size: number): { commands: Step[] };
    getAdvanceWidth(text: string, size: number): number;
  };
  export function parse(file: ArrayBuffer): Font;
}
