export interface ScreenEdgesProps {
  /** Heights of what the phone's own bars cover, as far as the screen keeps clear of them. */
  top: number;
  bottom: number;
  barColor: string;
}
