export enum LoaderSize {
  EXTRA_SMALL = 'extraSmall',
  SMALL = 'small',
  MEDIUM = 'medium',
  LARGE = 'large',
}

export interface LoadingSpinnerProps {
  /** Colour of the ring below the moving part, where the phone draws one. */
  borderColor?: string;
  activeColor?: string;
  size?: LoaderSize;
  /** Time of one turn, where the phone lets the app choose it. */
  durationMs?: number;
}
