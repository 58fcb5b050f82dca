import { Toast } from '@tarvilo/base';
import { type SharedLink } from './shareSheet.types';

/** Not every browser can share. The guest then finds the link on the clipboard. */
export async function shareLink({ message, link, title }: SharedLink) {
  const canShare = !!(navigator as Partial<Navigator>).share;
  if (!canShare) {
    await navigator.clipboard.writeText(link);
    Toast.show('Link copied');
    return;
  }
  try {
    await navigator.share({ title, text: message, url: link });
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed) throw error;
  }
}
