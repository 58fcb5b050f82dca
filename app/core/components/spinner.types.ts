export enum LoaderSize {
  EXTRA_SMALL = 'extraSmall',
  SMALL = 'small',
  MEDIUM = 'medium',
  LARGE = 'large',
}

export interface LoadingSpinnerProps {
  /** Colour of the ring behind the moving part. iOS only. */
  borderColor?: string;
  activeColor?: string;
  size?: LoaderSize;
  /** Duration of one turn. iOS only. */
  durationMs?: number;
}
