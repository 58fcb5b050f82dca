import { createContext, type PropsWithChildren, use, useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isPlatformIos } from '../utils/platform';

const IsHeldBack = createContext(false);

interface AnnounceLaterProps extends PropsWithChildren {
  isCovered: boolean;
  /** If true, the content is in a dialog. So it is not covered when the page around it is. */
  isDialog?: boolean;
}

/**
 * While the content is covered, its announcements wait, because screen readers would otherwise say
 * them over the page on top.
 */
export function AnnounceLater({ isCovered, isDialog, children }: AnnounceLaterProps) {
  const isPageCovered = use(IsHeldBack) && !isDialog;
  return <IsHeldBack value={isCovered || isPageCovered}>{children}</IsHeldBack>;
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
