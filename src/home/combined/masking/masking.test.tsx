import { render, screen } from '@testing-library/react-native';

import { formatValue } from '@/localisation/formatValue';

import { hideAmounts } from './hideAmounts';
import { MaskedContextProvider } from './MaskedContext';
import { MaskedTextView } from './MaskedTextView';
import { ReturnTextView } from './ReturnTextView';

test.each([
  [0, true, '0'],
  [0, false, '-'],
  [NaN, true, '0'],
  [1234.567, true, '1,234.57'],
  [1_000_000, true, '1,000,000.00'],
])('the value %d reads', (amount, isZeroShown, text) => {
  expect(formatValue(amount, isZeroShown)).toBe(text);
});

test('a return has its sign before the currency', () => {
  render(
    <>
      {[1234.5, -3, 0].map((value) => (
        <ReturnTextView key={value} value={value} currencySymbol="S$" />
      ))}
    </>,
  );
  for (const text of ['+S$1,234.50', '-S$3.00', 'S$0.00']) screen.getByText(text);
});

test('masked texts hide what they say, and how long it is where they are told a length', () => {
  render(
    <MaskedContextProvider masked>
      <MaskedTextView>S$12,345.67</MaskedTextView>
      <MaskedTextView maskLength={6}>S$12,345.67</MaskedTextView>
      <ReturnTextView value={-3} currencySymbol="S$" />
    </MaskedContextProvider>,
  );
  for (const text of ['***********', '******', '****']) screen.getByText(text);
  expect(screen.queryByText(/\d/)).toBeNull();
});

test.each([
  ['USD 5,000.00 has arrived in Core 100.', 'USD **** has arrived in Core 100.'],
  ['已轉賬 HKD 1,200.50：退休。', '已轉賬 HKD ****：退休。'],
  ['You have received S$20.', 'You have received S$ ****.'],
  ['You have bought NVDA 132.5 Put 19 Feb 2027.', 'You have bought NVDA 132.5 Put 19 Feb 2027.'],
])('"%s" hides only its amounts', (sentence, hidden) => {
  expect(hideAmounts(sentence)).toBe(hidden);
});
