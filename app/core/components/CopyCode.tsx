import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '#/lib/services/copyText';
import { stringLiterals as texts } from '#/lib/texts/stringLiterals';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

const COPIED_TEXT_MS = 2000;

/** A code with a button that copies it. */
export function CopyCode({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false);

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setIsCopied(false), COPIED_TEXT_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);

  return (
    <View style={styles.box}>
      <FText selectable weight={500} style={styles.code}>
        {code}
      </FText>
      <FTouchableOpacity
        accessibilityRole="button"
        style={styles.button}
        onPress={async () => setIsCopied(await copyText(code))}
      >
        <FText weight={700} style={styles.label}>
          {isCopied ? texts.COPIED : texts.COPY}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: DP._4,
    borderColor: Color.GREY_BD,
  },
  code: { flex: 1, paddingHorizontal: DP._12 },
  button: { minWidth: DP._74, alignItems: 'center', padding: DP._10 },
  label: { fontSize: DP._12, color: Color.DODGER_BLUE },
});
