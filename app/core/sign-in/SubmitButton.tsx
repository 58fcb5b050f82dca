import { Button } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { LoaderSize, LoadingSpinner } from '../components/LoadingSpinner';

interface SubmitButtonProps {
  children: string;
  isLoading: boolean;
  onPress: () => void;
}

/**
 * The button that sends a step of the form. The guest can press it again while the request is
 * running.
 */
export function SubmitButton({ children, isLoading, onPress }: SubmitButtonProps) {
  return (
    <Button
      accessibilityLabel={children}
      aria-busy={isLoading}
      activeOpacity={0.7}
      textFont="bold"
      onPress={onPress}
      style={styles.button}
    >
      {isLoading ? (
        <LoadingSpinner activeColor={Color.BLACK} size={LoaderSize.EXTRA_SMALL} />
      ) : (
        children
      )}
    </Button>
  );
}

const styles = StyleSheet.create({ button: { minHeight: DP._44 } });
