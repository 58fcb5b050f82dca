export interface ScreenEdgesProps {
  /** Heights that the phone's own bars cover. 0 if the screen does not keep clear of them. */
  top: number;
  bottom: number;
  barColor: string;
}
