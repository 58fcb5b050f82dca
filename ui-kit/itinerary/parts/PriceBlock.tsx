/*
 * Shows a leg's price with its note and the out-of-policy tag, or only a placeholder until the
 * price is there. The note is nested in the price, so it disappears if there is no price, while
 * the tag stays.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { LoadingPlaceholder } from '../../feedback/LoadingPlaceholder';

interface PriceBlockProps {
  price?: string | null;
  /** False while the price is loading. The component then shows a placeholder. */
  isFetched?: boolean | null;
  /** Text about what the price includes. */
  note?: string;
  isOutOfPolicy?: boolean | null;
}

export function PriceBlock({ price, isFetched = true, note, isOutOfPolicy }: PriceBlockProps) {
  // The default applies only to undefined. A null gets here unchanged and shows the placeholder,
  // as false does.
  if (!isFetched) return <LoadingPlaceholder width={60} height={20} radius={0} />;
  return (
    <View style={styles.block}>
      {price ? (
        <CardText type="medium" size={16}>
          {price}
          {note ? <CardText size={10}>{` ${note}`}</CardText> : null}
        </CardText>
      ) : null}
      {isOutOfPolicy ? <OutOfPolicyTag style={styles.tag} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-end', gap: 4 },
  tag: { alignSelf: 'flex-end' },
});
