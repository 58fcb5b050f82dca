import { type RenderHTMLProps } from '@native-html/render';
import { FText } from '@tarvilo/ui-kit';
import { memo, Suspense } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { lazyPart } from './lazyPart';
import { readShortHtml } from './shortHtml';

const HtmlSnippet = lazyPart(() => import('./HtmlSnippet'));

/**
 * A text of the server that brings its own mark-up. Most are a line with a bold word, which needs no
 * renderer of whole pages.
 */
export const FRenderHTML = memo(function FRenderHTML(props: RenderHTMLProps) {
  const { source, baseStyle, ...further } = props;
  const isPlain = source && 'html' in source && Object.keys(further).length === 0;
  const pieces = isPlain && readShortHtml(source.html);
  if (pieces) {
    return (
      <FText testID={undefined} style={baseStyle as StyleProp<TextStyle>}>
        {pieces.map(({ text, isBold }, index) =>
          isBold ? (
            <Text key={index} style={styles.bold}>
              {text}
            </Text>
          ) : (
            text
          ),
        )}
      </FText>
    );
  }

  return (
    <Suspense>
      <HtmlSnippet {...props} />
    </Suspense>
  );
});

const styles = StyleSheet.create({ bold: { fontFamily: 'Roboto-Bold' } });
