import { Toast } from '@tarvilo/base';
import { copyText } from './copyText';
import { type SharedLink, type SharedText } from './shareSheet.types';

export const shareText = ({ message, title }: SharedText) =>
  share({ title, text: message }, message, 'Message copied');

export const shareLink = ({ message, link, title }: SharedLink) =>
  share({ title, text: message, url: link }, link, 'Link copied');

/** The guest has closed the browser's share sheet, or has pressed twice while it is open. */
const noFailures = ['AbortError', 'InvalidStateError'];

/**
 * Opens the browser's share sheet. Some browsers have none, and browsers inside other apps often
 * refuse: then this copies the text to the clipboard.
 */
async function share(content: ShareData, copy: string, remark: string) {
  try {
    await navigator.share(content);
  } catch (error) {
    if (noFailures.includes((error as Error).name)) return;
    if (await copyText(copy)) Toast.show(remark);
  }
}
