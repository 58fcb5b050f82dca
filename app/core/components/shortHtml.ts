interface Piece {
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

const decode = (entity: string) => characters[entity.toLowerCase()] ?? entity;
