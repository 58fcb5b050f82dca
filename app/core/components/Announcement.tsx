import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Makes screen readers announce what has changed elsewhere on the page. Shows nothing. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}
