import { crashReporter } from '@/platform/crashReporter';

import { getAllowedOrders } from './orderTypes';

test.each([
  ['SG', 'SELL', 'EQUITY', 'ODD_LOT_LIMIT', 0],
  // Nothing is known of these, so the types of US shares are on offer.
  ['SG', 'SELL', 'DERIVATIVE', 'STOP', 1],
  ['MARS', 'BUY', 'EQUITY', 'STOP', 1],
  ['US', undefined, 'EQUITY', 'STOP', 1],
] as const)('%s %s %s ends with %s', (exchange, side, asset, last, reports) => {
  const record = jest.spyOn(crashReporter, 'record').mockReset();
  // A market may be newer than the app.
  expect(getAllowedOrders(exchange as 'US', side, asset).at(-1)).toBe(last);
  expect(record).toHaveBeenCalledTimes(reports);
});
