import { STORAGE_KEYS } from '@/constants/storageKeys';
import { eventRecord } from '@/platform/marketing';
import { checkFromCampaign, storeCampaign } from '@/services/campaignAttribution';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { FUND_WITHDRAWAL_EVENTS } from './funds';
import { type AnalyticsEventTuple, logAnalytics } from './logEvent';
import { TRADE_SUCCESS_EVENTS } from './tradeOrders';

/** What each service was given. */
function logged(event: AnalyticsEventTuple) {
  eventRecord.length = 0;
  logAnalytics(event);
  return Object.fromEntries(eventRecord.map(({ sink, parameters }) => [sink, parameters]));
}

const all = ['primary', 'attribution', 'engagement'];

test.each<[string, AnalyticsEventTuple, string[]]>([
  ['an ordinary event', ['screen_load', 'home'], all],
  ['an event of the attribution service', ['af_login', 'home'], ['attribution', 'engagement']],
  ['an order', TRADE_SUCCESS_EVENTS.orderPlacedAppsFlyerEvent(), ['attribution', 'engagement']],
  ['a message', ['signup', '', [], '', '', false, false, true], ['engagement']],
  ['an event without a name', ['', 'home'], ['attribution', 'engagement']],
])('%s reaches its services', (_, event, sinks) => {
  expect(Object.keys(logged(event))).toEqual(sinks);
});

test('the stored place wins over a label, and empty texts are left out', () => {
  keyValueStorage.setString(STORAGE_KEYS.APP_COUNTRY, 'hk');
  const labels = [{ name: 'user_country', desc: 'au' }];
  const { primary, engagement } = logged(['registration_verified', '', labels]);
  expect(primary).toEqual({ user_country: 'hk', user_language: undefined });
  expect(engagement).toMatchObject({ action: '', user_country: 'hk' });
  expect(labels).toHaveLength(1);
});

test('only the app’s own analytics learn an amount', () => {
  const { REQUEST_WITHDRAWAL_CLICK } = FUND_WITHDRAWAL_EVENTS;
  const sinks = logged(REQUEST_WITHDRAWAL_CLICK(7, 'SGD', 'PLOVA', 'partial', '30'));
  expect(all.map((sink) => sinks[sink]?.Label6)).toEqual(['30', '10.00', '10.00']);
});

test('orders are credited to a campaign for two hours', () => {
  const start = Date.now();
  const now = jest.spyOn(Date, 'now').mockReturnValue(start);
  storeCampaign('spring', 'AAPL');
  now.mockReturnValue(start + 7_199_999);
  expect(checkFromCampaign('TSLA')).toBe('spring-AAPL_TSLA');
  now.mockReturnValue(start + 7_200_000);
  expect(checkFromCampaign('TSLA')).toBe('');
  now.mockReturnValue(start);
  expect(checkFromCampaign('TSLA')).toBe('');
  now.mockRestore();
});
