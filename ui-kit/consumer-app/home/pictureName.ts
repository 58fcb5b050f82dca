import { wordsOf } from '../../utils';

/**
 * Returns a name for screen readers, for a control that contains only a picture. The name comes
 * from the URL that the control opens: "/deals/old-towns" becomes "old towns".
 */
export function pictureName(kind: string, address: unknown): string {
  const [path = ''] = wordsOf(address).split(/[?#]/);
  const target = path.split('/').filter(Boolean).at(-1) ?? '';
  const words = target.replace(/\.\w+$/, '').replace(/[-_+]+/g, ' ');
  return words ? `${kind}: ${words}` : kind;
}
