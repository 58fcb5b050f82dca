import { useAnnouncement } from '@tarvilo/ui-kit';

/**
 * Makes screen readers say each change of `text`, which tells what the page shows now. The component
 * itself is invisible. A text that the guest can see needs no such component: give it the role
 * "alert" or "status".
 */
export function Announcement({ text }: { text: string }) {
  useAnnouncement(text, text);
  return null;
}
