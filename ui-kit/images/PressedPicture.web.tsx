import { type PressedPictureProps } from './types';

/** Lists draw too many pictures for a control each, and the keyboard stops at the strip alone. */
export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <div role="img" aria-label={label} onClick={onPress} style={style}>
      {children}
    </div>
  );
}

const style = { cursor: 'pointer' };
