import { FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../ui-kit/theme/color';

/** One state of a component, below the name of that state. */
export function State({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View style={styles.state}>
      <FText testID="state" style={styles.name}>
        {name}
      </FText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { padding: 16, gap: 12 },
  name: { fontSize: 12, color: Color.BATTLESHIP_GREY_TWO },
});
