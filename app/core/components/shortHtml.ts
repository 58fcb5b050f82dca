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

/** Matches any tag or character that `readShortHtml` cannot convert. */
const richer =
  /<(?!\/?(?:b|strong)>|br ?\/?>)|&(?!(?:amp|lt|gt|quot|#39|nbsp|#8377);)(?:#\w+|\w+);/i;

/**
 * Splits HTML that contains only line breaks and bold words into pieces. Returns undefined if it
 * contains anything else.
 */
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

/** Like `readShortHtml`, for HTML in paragraphs. Returns the pieces of each paragraph. */
export function readParagraphs(html: string): Piece[][] | undefined {
  const [first, ...paragraphs] = html.split(/\s*<p>\s*/i);
  if (first || paragraphs.length === 0) return undefined;
  const read = paragraphs.map((text) =>
    /<\/p>\s*$/i.test(text) ? readShortHtml(text.replace(/\s*<\/p>\s*$/i, '')) : undefined,
  );
  return read.every((pieces) => pieces !== undefined) ? read : undefined;
}

const decode = (entity: string) => characters[entity.toLowerCase()] ?? entity;
