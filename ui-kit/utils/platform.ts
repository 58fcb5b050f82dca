/*
 * Reads `Platform.OS` at each call, so no answer is kept.
 */
import { Platform } from 'react-native';

export const isPlatformIos = () => Platform.OS === 'ios';
