/*
 * Draws the floating button and the modal sheet that holds the developer tools.
 * `useFloatingButton` supplies the gesture and the position, and receives `toggleModal` so that a
 * tap can open the sheet. The screen inside gets the same function for closing, so both ways share
 * one state.
 */
import { useState } from 'react';
import { Image, Modal, StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { images } from '../assets';
import { DEVELOPER_OPTIONS } from '../strings/BaseStrings';
import { colors } from './colors';
import { DeveloperOptionsScreen } from './DeveloperOptionsScreen';
import { type DOprops } from './types';
import { ICON_SIZE, useFloatingButton } from './useFloatingButton';

/** A button on top of every screen in debug builds. It opens build facts, logs and settings. */
export function DeveloperOverlay({ developerData }: { developerData?: DOprops }) {
  const [isOpen, setIsOpen] = useState(false);
  // `toggleModal` is usable here before its text because function declarations are hoisted; a
  // const arrow function would throw.
  const { gesture, place, moveButtonUp } = useFloatingButton(developerData?.position, toggleModal);

  // Runs on opening and on closing, so the button moves up both times.
  function toggleModal() {
    moveButtonUp();
    setIsOpen((wasOpen) => !wasOpen);
  }

  return (
    <>
      <GestureDetector gesture={gesture}>
        <Animated.View
          accessible
          role="button"
          aria-label={DEVELOPER_OPTIONS.DEVELOPER_OPTIONS}
          style={[styles.button, place]}
        >
          <Image source={images.FLOATING_BUTTON} style={styles.picture} />
        </Animated.View>
      </GestureDetector>
      <Modal visible={isOpen} animationType="slide" presentationStyle="formSheet">
        <SafeAreaProvider>
          <SafeAreaView style={styles.sheet}>
            <DeveloperOptionsScreen {...developerData} toggleModal={toggleModal} />
          </SafeAreaView>
        </SafeAreaProvider>
      </Modal>
    </>
  );
}

/**
 * Anchoring at the top left corner makes the translations in `place` equal to the button's
 * coordinates in its parent.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, left: 0 },
  picture: { width: ICON_SIZE, height: ICON_SIZE },
  sheet: { flex: 1, backgroundColor: colors.navy },
});
