import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Tells screen readers of what has appeared elsewhere on the page. Nobody sees it. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}
