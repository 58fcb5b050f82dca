import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Blurs everything behind an open menu. */
export const Backdrop = () => (
  <BlurView intensity={5} tint="light" style={StyleSheet.absoluteFill} />
);
