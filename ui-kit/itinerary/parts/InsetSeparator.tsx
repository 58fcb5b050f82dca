import { StyleSheet } from 'react-native';
import { Separator } from '../../separators/Separator';

/** Parts the rows of a card, clear of its sides. */
export const InsetSeparator = () => <Separator style={styles.inset} />;

const styles = StyleSheet.create({ inset: { marginHorizontal: 16 } });
