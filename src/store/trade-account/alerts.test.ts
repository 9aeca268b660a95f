import type { TradableSecurity } from '@/trade/security/store/records';

import {
  checkStockInTpaData,
  fetchTPATickers,
  filterTPAData,
  mergeTPAwithStockData,
} from './alerts';
import type { Alert, Holding } from './slice';

const alert = (
  alertId: string,
  symbol: string,
  country: Alert['ticker']['country'],
  alertType: Alert['alertType'] = 'TARGET_PRICE',
): Alert => ({ alertId, alertType, ticker: { symbol, country }, value: '40' });

test('alerts on one name in two markets get each their own security', () => {
  const alerts = filterTPAData([
    alert('1', 'BHP', 'US'),
    alert('2', 'BHP', 'AU', 'TARGET_PRICE_FROM_AVERAGE_COST'),
    alert('3', 'BHP', 'US'),
    alert('4', 'VOO', 'US', 'PERCENTAGE_MOVEMENT'),
  ]);
  expect(fetchTPATickers(alerts)).toEqual([
    { symbol: 'BHP', country: 'US' },
    { symbol: 'BHP', country: 'AU' },
  ]);
  const securities = [
    { ticker: 'BHP', country: 'US', currency: 'USD' },
    { ticker: 'BHP', country: 'AU', currency: 'AUD' },
  ] as TradableSecurity[];
  expect(mergeTPAwithStockData(securities, alerts)).toMatchObject([
    { alertId: '1', currency: 'USD', ticker: { symbol: 'BHP' } },
    { alertId: '2', currency: 'AUD' },
    { alertId: '3', currency: 'USD' },
  ]);
  expect(mergeTPAwithStockData([], alerts)).toEqual(alerts);
});

test('a target from the average cost needs a holding on its own market', () => {
  const alerts = [
    alert('1', 'BHP', 'US', 'TARGET_PRICE_FROM_AVERAGE_COST'),
    alert('2', 'BHP', 'AU', 'TARGET_PRICE_FROM_AVERAGE_COST'),
    alert('3', 'BHP', 'AU'),
    alert('4', 'BHPX', 'US'),
  ];
  const holdings = { 'BHP:AU': {} as Holding };
  expect(checkStockInTpaData('BHP:US', alerts, holdings)).toEqual([alerts[1], alerts[2]]);
});
