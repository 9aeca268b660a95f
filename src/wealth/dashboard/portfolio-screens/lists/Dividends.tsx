/*
 * Shows the dividends handed over in the route's parameters, without reading the store. No
 * portfolio id is passed to the list, so it waits for no details and draws its tiles at once.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useMoney } from '@/localisation/useMoney';
import { logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { MoneyList } from './MoneyList';
import { MoneyTile } from './MoneyTile';

/**
 * The tests find the rows by an id that ends in "dividend_row", so a change of that text must be
 * made there too.
 */
const testIds = addPackage({
  CONTAINER: 'container',
  DIVIDEND_ROW: 'dividend_row',
  SECURITY: 'security',
});

/** What each security of a portfolio has paid, and when. */
export function Dividends() {
  // Without dividends the list is empty, and the total row is still drawn from its own parameter.
  const { dividendsBySecurity = [], totalDividend, currency } = useParams(Routes.DIVIDENDS);
  const texts = useTranslations().portfoliosDetailsActive;
  const { spacing } = useTheme();
  const money = useMoney(currency);
  useEffect(() => logAnalyticsScreenView(Routes.DIVIDENDS), []);

  // The singular title is for exactly one dividend; none takes the plural. Keys are positions, so
  // two entries with the same security name don't clash.
  return (
    <MoneyList
      title={dividendsBySecurity.length === 1 ? texts.dividendReceived : texts.dividendsReceived}
      total={money(totalDividend)}
      bottomSpace={spacing.s16}
      testID={testIds.CONTAINER}
    >
      {dividendsBySecurity.map(({ securityName, amount, date }, index) => (
        <MoneyTile
          key={index}
          label={securityName}
          amount={money(amount)}
          date={rawDateToRequiredDateWith(date)}
          testID={testIds.DIVIDEND_ROW}
          labelTestID={testIds.SECURITY}
        />
      ))}
    </MoneyList>
  );
}
