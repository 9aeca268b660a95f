import { decodeHtml } from './decodeHtml';
import { type Block, parseHtml } from './parseHtml';

test.each([
  ['Q&amp;A', 'Q&A'],
  ['S&#38;P &#x2019;26&nbsp;up', 'S&P ’26\u00A0up'],
  ['&amp;lt;', '&lt;'],
  ['AT&T; &unknown;', 'AT&T; &unknown;'],
  ['&#0;&#xD800;&#9999999999;', '\uFFFD\uFFFD\uFFFD'],
  [undefined, ''],
])('%s is shown as %s', (text, shown) => {
  expect(decodeHtml(text)).toBe(shown);
});

const paragraph = (...spans: object[]) => ({ kind: 'paragraph', spans }) as Block;

test.each<[string, string, Block[]]>([
  [
    'marks inside a line',
    '<p>Pay <b>less</b>,\n keep <em>more</em>. </p>',
    [
      paragraph(
        { text: 'Pay ' },
        { text: 'less', isBold: true },
        { text: ', keep ' },
        { text: 'more', isItalic: true },
        { text: '.' },
      ),
    ],
  ],
  [
    'lists, one inside the other',
    '<ol><li>One</li><li>Two<ul><li>Half</li></ul></li><li><p>Three</p></li></ol>',
    [
      { kind: 'item', marker: '1.', depth: 1, spans: [{ text: 'One' }] },
      { kind: 'item', marker: '2.', depth: 1, spans: [{ text: 'Two' }] },
      { kind: 'item', marker: '•', depth: 2, spans: [{ text: 'Half' }] },
      { kind: 'item', marker: '3.', depth: 1, spans: [{ text: 'Three' }] },
    ],
  ],
  [
    'headings, quotes and pictures',
    `<h3>Why</h3><blockquote><p>Because</p></blockquote><img alt="A &amp; B" src='https://a.sg/1.png'><hr>`,
    [
      { kind: 'heading', spans: [{ text: 'Why' }] },
      { kind: 'quote', spans: [{ text: 'Because' }] },
      { kind: 'picture', uri: 'https://a.sg/1.png', label: 'A & B' },
      { kind: 'rule' },
    ],
  ],
  [
    'links',
    '<a class="x" href="/dashboard/guides/1?a=1&amp;b=2">Guide</a>',
    [paragraph({ text: 'Guide', href: '/dashboard/guides/1?a=1&b=2' })],
  ],
  [
    'nothing that runs',
    '<script>alert("<p>x</p>")</script><p onclick="a()">Text<iframe src="x">no</iframe></p><!-- <p>no</p> -->',
    [paragraph({ text: 'Text' })],
  ],
  [
    'what isn’t closed or known',
    'Less < more <custom-tag>is <b>fine',
    [
      paragraph(
        { text: 'Less ' },
        { text: '<' },
        { text: ' more ' },
        { text: 'is ' },
        { text: 'fine', isBold: true },
      ),
    ],
  ],
  ['an empty body', ' \n<p></p>', []],
])('%s', (_, html, blocks) => {
  expect(parseHtml(html)).toEqual(blocks);
});
