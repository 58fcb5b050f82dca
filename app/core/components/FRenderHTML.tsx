import { type RenderHTMLProps } from '@native-html/render';
import { FText } from '@tarvilo/ui-kit';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { lazyPart } from './lazyPart';
import { type Piece, readParagraphs, readShortHtml } from './shortHtml';

const HtmlSnippet = lazyPart(() => import('./HtmlSnippet'));

/**
 * A text of the server that brings its own mark-up. Most are lines with a bold word, which need no
 * renderer of whole pages.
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
  // As the full renderer sets them apart.
  paragraphs: { gap: 14, marginVertical: 14 },
});
