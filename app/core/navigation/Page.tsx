import { useIsFocused } from '@react-navigation/native';
import { AnnounceLater } from '@tarvilo/ui-kit';
import { useIsDialogOpen } from '../components/openDialogs';
import { type PageProps } from './page.types';

/**
 * Wraps each page of the stack. Phones themselves move screen readers to a new page or dialog, but a
 * page below it could still make announcements.
 */
export function Page({ children }: PageProps) {
  const isFocused = useIsFocused();
  const isBelowDialog = useIsDialogOpen();
  return <AnnounceLater isCovered={!isFocused || isBelowDialog}>{children}</AnnounceLater>;
}
