import { ScrollView } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/** Browsers keep the field with the focus in sight by themselves. */
export function FormScroll(props: FormScrollProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" scrollEventThrottle={16} {...props} />;
}
