import { memo, Suspense } from 'react';
import { type RenderHTMLProps } from '@native-html/render';
import { lazyPart } from './lazyPart';

const HtmlSnippet = lazyPart(() => import('./HtmlSnippet'));

/** A text of the server that brings its own mark-up. */
export const FRenderHTML = memo(function FRenderHTML(props: RenderHTMLProps) {
  return (
    <Suspense>
      <HtmlSnippet {...props} />
    </Suspense>
  );
});
