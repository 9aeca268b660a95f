import { decodeHtml } from './decodeHtml';

export interface Span {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  href?: string;
}

export type Block =
  | { kind: 'paragraph' | 'heading' | 'quote'; spans: Span[] }
  /** `marker` is "•" or a number, `depth` 1 for the outermost list. */
  | { kind: 'item'; marker: string; depth: number; spans: Span[] }
  | { kind: 'picture'; uri: string; label: string }
  | { kind: 'rule' };

/** Neither their content nor they themselves are for reading. */
const SILENT = 'script|style|iframe|object|template|noscript|svg|head|title';
const TOKEN = new RegExp(
  [
    '<!--[^]*?-->',
    `<(${SILENT})\\b[^]*?</\\1\\s*>`,
    // A tag: whether it ends something, its name, its attributes.
    `<(/?)([a-z][a-z\\d]*)((?:"[^"]*"|'[^']*'|[^'">])*)>`,
    '[^<]+',
    '<',
  ].join('|'),
  'gi',
);

const attributeOf = (attributes: string, name: string) => {
  const match = new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, 'i').exec(
    attributes,
  );
  return decodeHtml(match?.[1] ?? match?.[2] ?? match?.[3]);
};

interface List {
  isNumbered: boolean;
  count: number;
}

/**
 * Reads the body of an article into blocks of text. Elements that it doesn't know are left out, their text is not:
 * what the server sends can look odd, but never run.
 */
export function parseHtml(html: string): Block[] {
  const blocks: Block[] = [];
  const lists: List[] = [];
  const open = { bold: 0, italic: 0, quote: 0, heading: 0 };
  let href: string | undefined;
  let item: { marker: string; depth: number } | undefined;
  let spans: Span[] = [];

  const finish = () => {
    const last = spans.at(-1);
    if (last) last.text = last.text.trimEnd();
    const text = spans.filter((span) => span.text !== '');
    spans = [];
    if (text.length === 0) return;
    if (item) blocks.push({ kind: 'item', ...item, spans: text });
    else {
      const kind = open.heading > 0 ? 'heading' : open.quote > 0 ? 'quote' : 'paragraph';
      blocks.push({ kind, spans: text });
    }
    // What else stands in the item goes on below it, without a second marker.
    if (item) item = { ...item, marker: '' };
  };

  const write = (source: string) => {
    const isAtStart = spans.length === 0 || /\s$/.test(spans.at(-1)?.text ?? '');
    const plain = decodeHtml(source.replace(/[ \t\r\n]+/g, ' '));
    const text = isAtStart ? plain.replace(/^ /, '') : plain;
    if (!text) return;
    spans.push({
      text,
      ...(open.bold > 0 && { isBold: true }),
      ...(open.italic > 0 && { isItalic: true }),
      ...(href && { href }),
    });
  };

  const count = (name: keyof typeof open, isEnd: boolean) => {
    open[name] = Math.max(0, open[name] + (isEnd ? -1 : 1));
  };

  const take = (name: string, isEnd: boolean, attributes: string) => {
    switch (name) {
      case 'b':
      case 'strong':
        return count('bold', isEnd);
      case 'i':
      case 'em':
        return count('italic', isEnd);
      case 'a':
        href = isEnd ? undefined : attributeOf(attributes, 'href');
        return undefined;
      case 'br':
        if (spans.length > 0) spans.push({ text: '\n' });
        return undefined;
      case 'img': {
        finish();
        const uri = attributeOf(attributes, 'src');
        if (uri) blocks.push({ kind: 'picture', uri, label: attributeOf(attributes, 'alt') });
        return undefined;
      }
      case 'hr':
        finish();
        blocks.push({ kind: 'rule' });
        return undefined;
      case 'ul':
      case 'ol':
        finish();
        if (isEnd) lists.pop();
        else lists.push({ isNumbered: name === 'ol', count: 0 });
        item = undefined;
        return undefined;
      case 'li': {
        finish();
        const list = lists.at(-1);
        if (list) list.count += isEnd ? 0 : 1;
        const marker = list?.isNumbered ? `${list.count}.` : '•';
        item = isEnd ? undefined : { marker, depth: Math.max(1, lists.length) };
        return undefined;
      }
      case 'blockquote':
        finish();
        return count('quote', isEnd);
      default:
        // Everything that begins a line of its own.
        if (!/^(?:p|div|h[1-6]|section|article|figure|figcaption|table|tr|td|th)$/.test(name))
          return undefined;
        finish();
        return name.length === 2 && name.startsWith('h') ? count('heading', isEnd) : undefined;
    }
  };

  for (const [text, silent, slash, name, attributes = ''] of html.matchAll(TOKEN)) {
    if (silent || text.startsWith('<!--')) continue;
    if (name) take(name.toLowerCase(), slash === '/', attributes);
    else write(text);
  }
  finish();
  return blocks;
}
