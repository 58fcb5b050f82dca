import { type PressedPictureProps } from './types';

/** A plain element: lists have many pictures, and the Tab key stops only at the whole strip. */
export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <div role="img" aria-label={label} onClick={onPress} style={style}>
      {children}
    </div>
  );
}

const style = { cursor: 'pointer' };
