import { Toast } from '@tarvilo/base';
import { copyText } from './copyText';
import { type SharedLink, type SharedText } from './shareSheet.types';

export const shareText = ({ message, title }: SharedText) =>
  share({ title, text: message }, message, 'Message copied');

export const shareLink = ({ message, link, title }: SharedLink) =>
  share({ title, text: message, url: link }, link, 'Link copied');

/**
 * These errors are no failures. The guest has closed the browser's share sheet, or has pressed the
 * button again while the sheet was open.
 */
const noFailures = ['AbortError', 'InvalidStateError'];

/**
 * Opens the browser's share sheet. If the browser has no share sheet or refuses to open it, this
 * function copies the text to the clipboard. Browsers inside other apps often refuse.
 */
async function share(content: ShareData, copy: string, remark: string) {
  try {
    await navigator.share(content);
  } catch (error) {
    if (noFailures.includes((error as Error).name)) return;
    if (await copyText(copy)) Toast.show(remark);
  }
}
