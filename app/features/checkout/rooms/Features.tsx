import { FImage, FText } from '@tarvilo/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP } from '#/core/constants';
import { type RoomFeature } from '#/state/property/types';

interface FeaturesProps {
  features?: RoomFeature[];
  style?: StyleProp<ViewStyle>;
}

export const Features = ({ features, style }: FeaturesProps) => (
  <View style={style}>
    {features?.map(({ iconUrl, title }, index) => (
      <View key={index} style={styles.row}>
        <FImage source={{ uri: iconUrl }} width={DP._16} height={DP._16} resizeMode="contain" />
        <FText numberOfLines={1} style={styles.text}>
          {title}
        </FText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._6 },
  text: { flexShrink: 1, fontSize: DP._12, color: Color.GREY_7C },
});
