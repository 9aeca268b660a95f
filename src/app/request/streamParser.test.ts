import { createParser, type ServerEvent } from './streamParser';

test.each([
  ['one event', ['event: price\ndata: 1\n\n'], [{ event: 'price', data: '1' }]],
  [
    'split anywhere',
    ['id: 7\r', '\nda', 'ta: a\r\nda', 'ta: b\r\n\r\n'],
    [{ event: 'message', data: 'a\nb' }],
  ],
  ['comments and empty events', [': hi\n\nevent: x\n\ndata\n\n'], [{ event: 'message', data: '' }]],
])('%s', (_name, chunks, expected) => {
  const seen: ServerEvent[] = [];
  const parse = createParser((event) => seen.push(event));
  chunks.forEach(parse);
  expect(seen).toEqual(expected);
});
