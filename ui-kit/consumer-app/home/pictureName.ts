import { wordsOf } from '../../utils';

/**
 * Names a control that is a picture alone, for those who do not see it, by what it leads to:
 * "/deals/old-towns" is "old towns".
 */
export function pictureName(kind: string, address: unknown): string {
  const [path = ''] = wordsOf(address).split(/[?#]/);
  const target = path.split('/').filter(Boolean).at(-1) ?? '';
  const words = target.replace(/\.\w+$/, '').replace(/[-_+]+/g, ' ');
  return words ? `${kind}: ${words}` : kind;
}
