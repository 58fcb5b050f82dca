import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomError } from '#/core/components';
import { DP } from '#/core/constants';
import { BackArrow, PictureBand } from './PictureBand';

interface BookingDetailsErrorProps {
  image?: string;
  error: ComponentProps<typeof CustomError>['error'];
}

export function BookingDetailsError({ image, error }: BookingDetailsErrorProps) {
  return (
    <SafeAreaHOC>
      <View style={styles.page}>
        <PictureBand image={image} />
        <BackArrow />
        <View style={styles.error}>
          <CustomError error={error} />
        </View>
      </View>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  error: { position: 'absolute', top: DP._227, left: 0, right: 0, bottom: 0 },
});
