import { Toast } from '@tarvilo/base';
import { writeClipboard } from './clipboard';

/** Copies a text. If the browser refuses, shows a message and returns false. */
export async function copyText(text: string) {
  const isCopied = await writeClipboard(text).catch(() => false);
  if (!isCopied) Toast.show('This could not be copied', true);
  return isCopied;
}
