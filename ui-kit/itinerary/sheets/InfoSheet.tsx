import { type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';

interface InfoSheetProps extends PropsWithChildren {
  title?: string | null;
  style?: ViewStyle;
}

/** The content of a small sheet that explains one row of a card. */
export const InfoSheet = ({ title, style, children }: InfoSheetProps) => (
  <View style={[styles.sheet, style]}>
    <CardText type="medium" size={14} role="heading">
      {title}
    </CardText>
    {children}
  </View>
);

export const InfoText = ({ children }: PropsWithChildren) => (
  <CardText size={14} color={Color.GREY_PURPLE} style={styles.text}>
    {children}
  </CardText>
);

/** A list of reasons. Each has a dot at the height of its first line. */
export function Bullets({ reasons }: { reasons?: string[] | null }) {
  return entriesOf(reasons).map((reason, index) => (
    <View key={index} style={styles.bullet}>
      <View style={styles.dot}>
        <Dot color={Color.GREY_PURPLE} />
      </View>
      <InfoText>{reason}</InfoText>
    </View>
  ));
}

const styles = StyleSheet.create({
  sheet: { gap: 4, padding: 16 },
  text: { flexShrink: 1 },
  bullet: { flexDirection: 'row', gap: 8 },
  dot: { height: 19, justifyContent: 'center' },
});
