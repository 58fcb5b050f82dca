import { createContext, type PropsWithChildren, use, useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isPlatformIos } from '../utils/platform';

const IsHeldBack = createContext(false);

/**
 * While the content is covered, its announcements wait, because screen readers would otherwise say
 * them over the page on top.
 */
export function AnnounceLater({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  const isOuterCovered = use(IsHeldBack);
  return <IsHeldBack value={isCovered || isOuterCovered}>{children}</IsHeldBack>;
}

/**
 * Makes screen readers on phones say `text` when it appears or changes. `known` is a text that is no
 * news to the guest when the component mounts. In browsers this hook does nothing, because browsers
 * announce elements with `aria-live` or the role "alert" or "status" by themselves.
 */
export function useAnnouncement(text: string, known = '') {
  const isHeldBack = use(IsHeldBack);
  const last = useRef(known);
  useEffect(() => {
    if (text === last.current) return;
    last.current = isHeldBack ? '' : text;
    if (last.current.trim()) AccessibilityInfo.announceForAccessibility(text);
  }, [isHeldBack, text]);
}

/** Announces each change of the text in a view with `aria-live`, because iOS ignores `aria-live`. */
export function useLiveText(text: string) {
  const news = isPlatformIos() ? text : '';
  useAnnouncement(news, news);
}
