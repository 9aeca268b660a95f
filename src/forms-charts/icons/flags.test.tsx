import { CurrencyFlags, EXCHANGE_FLAGS } from '@/constants/trade';

import { roundFlags } from './roundFlags';

test('every market and currency that names a flag has its picture', () => {
  const names = Object.values({ ...EXCHANGE_FLAGS, ...CurrencyFlags });
  expect(names.filter((name) => !roundFlags[name])).toEqual([]);
});
