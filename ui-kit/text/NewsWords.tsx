import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { type TextProps } from 'react-native';
import { useAnnouncement } from './announcing';
import { Words } from './Words';

/** A text that screen readers say when it appears or changes. */
export function NewsWords(props: TextProps) {
  useAnnouncement(readText(props.children));
  return <Words {...props} />;
}

/** Returns the words of a text, with those of the texts inside it. */
function readText(content: ReactNode): string {
  return Children.toArray(content)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? readText(part.props.children) : part))
    .join('');
}
