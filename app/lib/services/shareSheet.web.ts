import { Toast } from '@tarvilo/base';
import { copyText } from './copyText';
import { type SharedLink, type SharedText } from './shareSheet.types';

export const shareText = ({ message, title }: SharedText) =>
  share({ title, text: message }, message, 'Message copied');

export const shareLink = ({ message, link, title }: SharedLink) =>
  share({ title, text: message, url: link }, link, 'Link copied');

/** The guest has closed the browser's share sheet, or has pressed twice and it is open already. */
const noFailures = ['AbortError', 'InvalidStateError'];

/**
 * Not every browser can share, and those within other apps often refuse to. The guest then finds what is
 * to be shared on the clipboard.
 */
async function share(content: ShareData, copy: string, remark: string) {
  try {
    await navigator.share(content);
  } catch (error) {
    if (noFailures.includes((error as Error).name)) return;
    if (await copyText(copy)) Toast.show(remark);
  }
}
