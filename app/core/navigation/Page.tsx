import { useIsFocused } from '@react-navigation/native';
import { AnnounceLater } from '@tarvilo/ui-kit';
import { type PageProps } from './page.types';

/**
 * Wraps each page of the stack. Phones themselves move screen readers to a new page, but a page
 * below it could still make announcements.
 */
export function Page({ children }: PageProps) {
  return <AnnounceLater isCovered={!useIsFocused()}>{children}</AnnounceLater>;
}
