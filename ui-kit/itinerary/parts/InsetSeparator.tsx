import { StyleSheet } from 'react-native';
import { Separator } from '../../separators/Separator';

/** A line between the rows of a card. It does not reach the card's sides. */
export const InsetSeparator = () => <Separator style={styles.inset} />;

const styles = StyleSheet.create({ inset: { marginHorizontal: 16 } });
