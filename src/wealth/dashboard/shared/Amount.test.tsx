/*
 * Renders amounts in Singapore dollars and checks both the text and the label of the arrow, if
 * there is one.
 */
import { render, screen } from '@testing-library/react-native';

import { Amount } from './Amount';

// Columns are amount, showIcon, expected text and expected arrow label, where null means no arrow.
test.each([
  [1234.567, false, 'S$1,234.57', null],
  [-1234.5, false, '-S$1,234.50', null],
  ['-1234.5', true, 'S$1,234.50', '−'],
  [0, true, 'S$0.00', null],
  [-0.004, true, 'S$<0.01', null],
  [0.006, true, 'S$<0.01', '+'],
  [undefined, true, '-', null],
])('%s with an arrow: %s', (amount, showIcon, text, arrow) => {
  render(<Amount currency="SGD" amount={amount} showIcon={showIcon} testID="amount" />);
  expect(screen.getByTestId('amount')).toHaveTextContent(text);
  expect(screen.queryByLabelText(/[+−]/)?.props['aria-label'] ?? null).toBe(arrow);
});
