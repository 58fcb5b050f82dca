import { type RenderHTMLProps } from '@native-html/render';
import { FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { lazyPart } from './lazyPart';
import { type Piece, readParagraphs, readShortHtml } from './shortHtml';

const HtmlSnippet = lazyPart(() => import('./HtmlSnippet'));

/**
 * Shows HTML from the server. Most texts contain only line breaks, paragraphs and bold words. The
 * heavy renderer, `HtmlSnippet`, is loaded only for other texts.
 */
export const FRenderHTML = memo(function FRenderHTML(props: RenderHTMLProps) {
  const { source, baseStyle, ...further } = props;
  const isPlain = source && 'html' in source && Object.keys(further).length === 0;
  const pieces = isPlain && readShortHtml(source.html);
  if (pieces) return <Line pieces={pieces} style={baseStyle} />;

  const paragraphs = isPlain && readParagraphs(source.html);
  if (paragraphs) {
    return (
      <View style={styles.paragraphs}>
        {paragraphs.map((paragraph, index) => (
          <Line key={index} pieces={paragraph} style={baseStyle} />
        ))}
      </View>
    );
  }

  return <HtmlSnippet {...props} />;
});

interface LineProps {
  pieces: Piece[];
  style: RenderHTMLProps['baseStyle'];
}

const Line = ({ pieces, style }: LineProps) => (
  <FText testID={undefined} style={style as StyleProp<TextStyle>}>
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

const styles = StyleSheet.create({
  bold: { fontFamily: 'Roboto-Bold' },
  // `HtmlSnippet` leaves the same distances between paragraphs.
  paragraphs: { gap: 14, marginVertical: 14 },
});
