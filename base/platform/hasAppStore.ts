/*
 * Decides by the build's platform alone: true only where `platformName` is "ios".
 */
import { platformName } from './platformName';

export const hasAppStore = () => platformName === 'ios';
