import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Makes screen readers say `text`, which describes a change on the page. The component itself is
 * invisible.
 */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}
