/*
 * Greets the guest in a single level-one heading, by first name if one is given and with a general
 * greeting otherwise.
 */
import { StyleSheet } from 'react-native';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { getFirstAlphabetCapitalString, tID, wordsOf } from '../../utils';

export function GuestGreeting({ firstName }: { firstName?: string }) {
  // An empty or missing name is falsy here. It then selects the general text and also leaves out
  // the name element, so undefined gives "Hi there!" and "mIXED" gives "Hi MIXED!".
  const name = wordsOf(firstName);
  return (
    <FText role="heading" aria-level={1} style={[styles.text, styles.line]}>
      <FText testID={tID('lable-greeting')} style={styles.text}>
        {name ? Strings.hi : Strings.hi_there}
      </FText>
      {name ? (
        <FText testID={tID('lable-first-name')} style={styles.text}>
          {`${getFirstAlphabetCapitalString(name)}!`}
        </FText>
      ) : null}
    </FText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, color: Color.WHITE_08 },
  line: { marginTop: 40, marginBottom: 16 },
});
