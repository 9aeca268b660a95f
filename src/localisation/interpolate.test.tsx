import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { interpolate, Interpolate, type Values } from './interpolate';

test('placeholders take their values, wherever they stand', () => {
  expect(interpolate('{{a}} of {{b}}, {{a}}', { a: 0, b: '$&' })).toBe('0 of $&, 0');
  expect(interpolate('', undefined)).toBe('');
  expect(interpolate('Plain')).toBe('Plain');
  expect(interpolate('a{{b}}', { b: undefined })).toBe('a');
  expect(() => interpolate('Hi {{name}}', { nme: 'Ann' })).toThrow(
    'Missing Key- "name" in the translation arguments. str:Hi {{name}}, sub:{"nme":"Ann"}',
  );
});

/** Blanks and line breaks count. */
const asItIs = { normalizer: (text: string) => text };

const components = {
  b: <Text testID="b">own</Text>,
  i: <Text testID="i" />,
};
function draw(str: string, values?: Values) {
  render(
    <Text testID="all">
      <Interpolate str={str} values={values} components={components} />
    </Text>,
  );
  return screen.getByTestId('all');
}

test.each([
  ['tags', 'Save <b>{{n}}%</b> now', { n: 5 }, 'Save 5% now', '5%'],
  ['nested tags', 'a <b>b <i>c</i></b>', {}, 'a b c', 'b c'],
  ['an empty pair', 'a <b></b>', {}, 'a own', 'own'],
  ['line breaks', 'a\nb<br/>c<br></br><b>d</b>', {}, 'ab\nc\nd', 'd'],
  // A customer's portfolio may be called anything.
  ['markup in a value', '<b>{{name}}</b>!', { name: 'a<x/><i>' }, 'a<x/><i>!', 'a<x/><i>'],
  ['what is no tag', '<b>a</b> < 1 <br /> <a-b/>', {}, 'a < 1 <br /> <a-b/>', 'a'],
])('%s', (_, str, values, text, inner) => {
  expect(draw(str, values)).toHaveTextContent(text, asItIs);
  expect(screen.getByTestId('b')).toHaveTextContent(inner, asItIs);
});

test('a text without tags keeps its line breaks', () => {
  expect(draw('a\nb')).toHaveTextContent('a\nb', asItIs);
});

test('a tag that nobody draws is an error', () => {
  expect(() => draw('<c>x</c>')).toThrow('Missing Key- "c" in the translation arguments.');
});
