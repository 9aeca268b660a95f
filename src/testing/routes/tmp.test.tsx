import { ActRoutes as A, Routes as R } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { openRows } from './openRows';
test('x', async () => {
  const { store } = await openScreen('mei', A.NOTIFICATIONS);
  await openRows(store, { [A.HOLDINGS]: {}, [A.ORDERS]: {}, [A.STOCK_DETAILS]: {securityId: 'AAPL:US'}, [A.GOALS_SCREEN]: {}, [A.NEWS]: {}, [R.SRS_SCREEN]: {}, [R.WEBVIEW]: {webViewUrl: 'http://localhost:4000/web/terms'}});
});
