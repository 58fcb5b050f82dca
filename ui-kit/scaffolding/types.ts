export interface ScreenEdgesProps {
  /** Safe area insets, or 0 if the screen disables them. */
  top: number;
  bottom: number;
  barColor: string;
}
