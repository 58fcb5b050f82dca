import { Block } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

/** Outline of the hotel's features. */
export function DescriptionShellLoader() {
  return (
    <LoadingBand style={styles.bars}>
      {[0, 1, 2].map((bar) => (
        <Block key={bar} width={120} height={14} color={Color.GREY_EE} />
      ))}
    </LoadingBand>
  );
}

const styles = StyleSheet.create({ bars: { gap: DP._8 } });
