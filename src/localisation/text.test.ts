import { debounce, ellipsizeString, isEmpty, joinSentences, joinStrings, withBlank } from './text';

test.each([
  [null, true],
  ['', true],
  [[], true],
  [{}, true],
  [0, false],
  [false, false],
  ['a', false],
  [() => {}, false],
])('isEmpty %p: %s', (value, expected) => expect(isEmpty(value)).toBe(expected));

test('a list in words leaves the list alone', () => {
  const list = ['A', 'B', 'C'];
  const join = (items: string[]) =>
    joinStrings({ list: items, separator: ', ', lastSeparator: ' or ' });
  expect([join(list), join(['A']), join([])]).toEqual(['A, B or C', 'A', '']);
  expect(list).toHaveLength(3);
});

test.each([
  ['Fully withdrawn on', 'Fully withdrawn on '],
  ['全額提款日期：', '全額提款日期：'],
  ['再次使用時須重新登入。', '再次使用時須重新登入。'],
])('before another text, "%s" is "%s"', (text, expected) => expect(withBlank(text)).toBe(expected));

test.each<[(string | false | undefined)[], string]>([
  [['', 'It is late.', undefined, 'Log in again.'], 'It is late. Log in again.'],
  [['發生錯誤。', false, '請再試一次。'], '發生錯誤。請再試一次。'],
])('%p in a row are "%s"', (sentences, expected) =>
  expect(joinSentences(sentences)).toBe(expected),
);

test('only longer texts are cut', () => {
  expect(ellipsizeString('Growth', 4)).toBe('Grow…');
  expect(ellipsizeString('Gold', 4)).toBe('Gold');
});

test('debounce runs once, with the last arguments', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const wrapped = debounce(run, 300);
  wrapped(1);
  jest.advanceTimersByTime(200);
  wrapped(2);
  wrapped(3);
  jest.advanceTimersByTime(299);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([[3]]);
  jest.useRealTimers();
});
