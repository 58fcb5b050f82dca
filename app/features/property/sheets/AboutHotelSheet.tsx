import { FText } from '@tarvilo/ui-kit';
import { ScrollView } from 'react-native';
import { FRenderHTML } from '#/core/components';
import { CONSTANTS } from '#/state/property/constants';
import { selectDescription } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { sheetStyles } from './sheetStyles';

export function AboutHotelSheet() {
  const html = useAppSelector(selectDescription) || 'Please try again later';
  return (
    <ScrollView style={sheetStyles.body}>
      <FText role="heading" weight={700} style={sheetStyles.title}>
        {CONSTANTS.ABOUT}
      </FText>
      <FRenderHTML source={{ html }} />
    </ScrollView>
  );
}
