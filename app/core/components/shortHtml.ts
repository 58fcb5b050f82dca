export interface Piece {
  text: string;
  isBold: boolean;
}

const characters: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&nbsp;': '\u00a0',
  '&#8377;': '₹',
};

/** A tag or a character beyond those below. */
const richer =
  /<(?!\/?(?:b|strong)>|br ?\/?>)|&(?!(?:amp|lt|gt|quot|#39|nbsp|#8377);)(?:#\w+|\w+);/i;

/** A text with line breaks and some bold words, in pieces. Undefined for HTML that holds more. */
export function readShortHtml(html: string): Piece[] | undefined {
  if (richer.test(html)) return undefined;
  const pieces: Piece[] = [];
  let isBold = false;
  const lines = html.trim().replace(/\s+/g, ' ');
  for (const part of lines.replace(/ ?<br ?\/?> ?/gi, '\n').split(/(<.*?>)/)) {
    if (part.startsWith('<')) isBold = !part.startsWith('</');
    else if (part) pieces.push({ text: part.replace(/&\S+?;/g, decode), isBold });
  }
  return pieces;
}

/** The same for a text in paragraphs, each by itself. */
export function readParagraphs(html: string): Piece[][] | undefined {
  const [first, ...paragraphs] = html.split(/\s*<p>\s*/i);
  if (first || paragraphs.length === 0) return undefined;
  const read = paragraphs.map((text) =>
    /<\/p>\s*$/i.test(text) ? readShortHtml(text.replace(/\s*<\/p>\s*$/i, '')) : undefined,
  );
  return read.every((pieces) => pieces !== undefined) ? read : undefined;
}

const decode = (entity: string) => characters[entity.toLowerCase()] ?? entity;
