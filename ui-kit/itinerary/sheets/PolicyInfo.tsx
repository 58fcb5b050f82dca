/*
 * Shows policy reasons as bullets that scroll under a title that stays in place.
 */
import { useWindowDimensions } from 'react-native';
import { SheetScrollView } from '../../corporate/sheetLists';
import { Bullets, InfoSheet } from './InfoSheet';

interface PolicyInfoProps {
  title?: string | null;
  reasons?: string[] | null;
}

export function PolicyInfo({ title, reasons }: PolicyInfoProps) {
  // The limit is for the sheet with its title: 440 in a window 800 high.
  const maxHeight = useWindowDimensions().height * 0.55;
  return (
    <InfoSheet title={title} style={{ maxHeight }}>
      <SheetScrollView>
        <Bullets reasons={reasons} />
      </SheetScrollView>
    </InfoSheet>
  );
}
