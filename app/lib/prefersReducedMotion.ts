import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const update = (isOn: boolean) => {
  isReduced = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

/** True if the guest has asked their phone or browser for less movement. */
export const prefersReducedMotion = () => isReduced;
