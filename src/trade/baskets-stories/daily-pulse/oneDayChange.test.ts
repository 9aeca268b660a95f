import { describeOneDayChange } from './oneDayChange';

test.each([
  [0, '0.00', 'BT.6'],
  [-0.004, '0.00', 'BT.6'],
  [1.239, '+1.24', 'GT.6'],
  [-0.5, '-0.50', 'R.5'],
  [1234.999, '+1,235.00', 'GT.6'],
])('a change of %d percent reads %s', (percent, value, color) => {
  expect(describeOneDayChange(percent)).toEqual({ value, color });
});
