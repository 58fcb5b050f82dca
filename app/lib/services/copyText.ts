import { Toast } from '@tarvilo/base';
import { writeClipboard } from './clipboard';

/** Not every browser allows it. The guest is told then, and the caller gets false. */
export async function copyText(text: string) {
  const isCopied = await writeClipboard(text).catch(() => false);
  if (!isCopied) Toast.show('This could not be copied', true);
  return isCopied;
}
