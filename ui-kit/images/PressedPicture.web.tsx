import { type PressedPictureProps } from './types';

/** A plain element: lists have too many pictures for a touchable each. */
export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <div role="img" aria-label={label} onClick={onPress} style={style}>
      {children}
    </div>
  );
}

const style = { cursor: 'pointer' };
