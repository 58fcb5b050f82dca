import { Toast } from '@tarvilo/base';
import { copyText } from './copyText';
import { type SharedLink, type SharedText } from './shareSheet.types';

export const shareText = ({ message, title }: SharedText) =>
  share({ title, text: message }, message, 'Message copied');

export const shareLink = ({ message, link, title }: SharedLink) =>
  share({ title, text: message, url: link }, link, 'Link copied');

/** Not every browser can share. The guest then finds what is to be shared on the clipboard. */
async function share(content: ShareData, copy: string, remark: string) {
  const canShare = !!(navigator as Partial<Navigator>).share;
  if (!canShare) {
    if (await copyText(copy)) Toast.show(remark);
    return;
  }
  try {
    await navigator.share(content);
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed) throw error;
  }
}
