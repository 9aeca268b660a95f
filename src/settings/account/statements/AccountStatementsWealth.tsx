import { useEffect } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { BRAccountStatementsContainer } from '@/shared/documents/BRAccountStatementsContainer';
import { useAppSelector } from '@/store/hooks';
import { fetchAccountStatements } from '@/store/user/contentThunks';
import { getAccountStatments } from '@/store/user/selectors';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

const click = (action: string, label: string, description: string) =>
  [
    'account_statements_clicks',
    action,
    numbered(label),
    description,
    `${description} successfully`,
  ] as const;

const EVENTS = {
  VIEW_STATEMENT: () => click('view_statement_cta_click', 'success', 'View Statement clicked'),
  MONTH: (month: string) => click('month_input_click', month, 'Select Month input clicked'),
  YEAR: (year: string) => click('year_input_click', year, 'Select Year input clicked'),
} satisfies EventTable<string>;

/** The statements of the managed portfolios. */
export function AccountStatementsWealth() {
  const texts = useTranslations().accountStatementsPage;
  const accountStatements = useAppSelector(getAccountStatments);
  const load = useStoreLoad(fetchAccountStatements());
  useEffect(() => logAnalyticsScreenView('AccountStatementsPage'), []);
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.WEALTH}
      title={texts.accountStatementsCaption}
    >
      <WhenLoaded load={load} hasData={accountStatements.length > 0}>
        <BRAccountStatementsContainer
          accountStatements={accountStatements}
          product={ProductEnum.WEALTH}
          onDownloadStatements={() => logAnalytics(EVENTS.VIEW_STATEMENT())}
          onMonthChange={(month) => logAnalytics(EVENTS.MONTH(month))}
          onYearChange={(year) => logAnalytics(EVENTS.YEAR(year))}
        />
      </WhenLoaded>
    </AnimatedBarWrapper>
  );
}
