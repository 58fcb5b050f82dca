import { type CSSProperties } from 'react';

/**
 * Render this component even while `text` is empty, because screen readers announce changes only in
 * an element that already exists.
 */
export function Announcement({ text }: { text: string }) {
  return (
    <div aria-live="polite" style={hidden}>
      {text}
    </div>
  );
}

const hidden: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
};
