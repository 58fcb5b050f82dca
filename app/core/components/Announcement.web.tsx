import { type CSSProperties } from 'react';

/** Browsers read out what changes in a region that is there already. */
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
