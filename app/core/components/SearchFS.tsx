import { FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { Backdrop } from './Backdrop';
import { SheetDialog } from './SheetDialog';

interface SearchFSProps extends PropsWithChildren {
  /** Called when the guest closes the layer in any way. */
  onPressClose: () => void;
  showBottomCross?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A layer over the whole page, in which the guest changes the search without leaving the page.
 * Mount it only while it is open, and wrap the page below in `Coverable`.
 */
export function SearchFS({
  onPressClose,
  showBottomCross,
  containerStyle,
  children,
}: SearchFSProps) {
  return (
    <View style={[styles.layer, containerStyle]}>
      <Backdrop onPress={onPressClose} style={StyleSheet.absoluteFill} />
      <SheetDialog name="Change your search" onRequestClose={onPressClose}>
        {children}
      </SheetDialog>
      {showBottomCross && (
        <FTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Close the search"
          activeOpacity={0.6}
          onPress={onPressClose}
          style={styles.cross}
        >
          <Glyph name="close" size={24} color={Color.BLACK} />
        </FTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    justifyContent: 'center',
    paddingHorizontal: DP._16,
    backgroundColor: Color.THEME_BLUE_90,
  },
  cross: {
    position: 'absolute',
    bottom: DP._50,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._44,
    height: DP._44,
    borderRadius: DP._22,
    backgroundColor: Color.WHITE,
    opacity: 0.8,
  },
});
