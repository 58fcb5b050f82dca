import { Block, Shimmer } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';
import { sweep } from './sweep';

/** Stands for the features of the hotel. */
export function DescriptionShellLoader() {
  return (
    <Shimmer {...sweep} style={styles.bars}>
      {[0, 1, 2].map((bar) => (
        <Block key={bar} width={120} height={14} color={Color.GREY_EE} />
      ))}
    </Shimmer>
  );
}

const styles = StyleSheet.create({ bars: { gap: DP._8 } });
