import { type PressedPictureProps } from './types';

/**
 * Renders a plain `div`, because it is faster in long lists. The `div` needs no focus, because the
 * Tab key stops at the whole `PictureStrip`.
 */
export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <div role="img" aria-label={label} onClick={onPress} style={style}>
      {children}
    </div>
  );
}

const style = { cursor: 'pointer' };
