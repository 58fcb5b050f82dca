import { Toast } from '@tarvilo/base';
import { writeClipboard } from './clipboard';

/** Copies a text. If the browser does not allow that, tells the guest and returns false. */
export async function copyText(text: string) {
  const isCopied = await writeClipboard(text).catch(() => false);
  if (!isCopied) Toast.show('This could not be copied', true);
  return isCopied;
}
