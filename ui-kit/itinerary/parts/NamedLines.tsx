import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';

interface NamedLinesProps extends PropsWithChildren {
  name: string;
  /** Texts below the name. A missing text leaves no empty line. */
  details: (string | null | undefined)[];
}

/** The name of a train, a car or a bus company, with further details below. */
export const NamedLines = ({ name, details, children }: NamedLinesProps) => (
  <View style={styles.lines}>
    <CardText size={14} numberOfLines={1}>
      {name}
    </CardText>
    {details.map((line, index) =>
      line ? (
        <CardText key={index} color={Color.GREY_PURPLE} numberOfLines={1}>
          {line}
        </CardText>
      ) : null,
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({ lines: { gap: 2 } });
