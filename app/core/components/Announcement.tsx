import { useAnnouncement } from '@tarvilo/ui-kit';

/**
 * Makes screen readers say `text` each time it changes, but not when the component mounts. The
 * component itself is invisible. If the guest can see the text, give that text the role "alert" or
 * "status" instead.
 */
export function Announcement({ text }: { text: string }) {
  useAnnouncement(text, text);
  return null;
}
