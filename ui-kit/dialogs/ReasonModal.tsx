import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../button/Button';
import { clearButton } from '../forms/ClearButton';
import { keepsFieldFocus } from '../forms/keepsFieldFocus';
import { TextField } from '../forms/TextField';
import { Strings } from '../strings/corporate';
import { FONT_TYPE, FText } from '../text/FText';
import { Color } from '../theme/color';

interface ReasonModalProps {
  heading?: string;
  textFieldLabel?: string;
  buttonText?: string;
  reasonRequired?: boolean;
  /** Shown when a required reason is missing. */
  error?: string | null;
  /**
   * The initial text. When the caller passes another value, the dialog shows that value and removes
   * its error message.
   */
  value?: string | null;
  onSubmit?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Asks for a reason in the guest's own words. The caller closes the dialog. */
export function ReasonModal({
  heading = 'heading',
  textFieldLabel = 'Comments',
  buttonText = 'Submit',
  reasonRequired = true,
  error,
  value,
  onSubmit,
  onFocus,
  onBlur,
}: ReasonModalProps) {
  const [start, setStart] = useState(value);
  const [text, setText] = useState(value ?? '');
  const [message, setMessage] = useState('');

  if (value !== start) {
    setStart(value);
    setText(value ?? '');
    setMessage('');
  }

  function check() {
    const isMissing = reasonRequired && !text.trim();
    if (reasonRequired) setMessage(isMissing ? (error ?? Strings.reasonToProceed) : '');
    return !isMissing;
  }

  return (
    <View style={styles.dialog}>
      <FText role="heading" type={FONT_TYPE.MEDIUM} style={styles.heading}>
        {heading}
      </FText>
      <TextField
        label={textFieldLabel}
        value={text}
        onChangeText={setText}
        autoFocus
        helperText={message}
        error={!!message}
        {...clearButton(textFieldLabel, text, () => setText(''))}
        onFocus={onFocus}
        onBlur={() => {
          onBlur?.();
          check();
        }}
      />
      <Button
        textFont={FONT_TYPE.MEDIUM}
        style={styles.button}
        // A press on this button must not take the focus from the text field. Otherwise an error
        // message could appear below the field and push the button away.
        {...keepsFieldFocus}
        onPress={() => {
          if (check()) onSubmit?.(text);
        }}
      >
        {buttonText}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  dialog: { paddingHorizontal: 24, paddingBottom: 24 },
  heading: { fontSize: 20, color: Color.BLACK, textAlign: 'center', marginVertical: 20 },
  button: { marginTop: 24 },
});
