/*
 * Puts a web view and a footer with buttons under a titled navigation bar, and logs the screen
 * load.
 */
import { useEffect } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { analytics } from './analytics';
import { IncomeDetailsFooter } from './IncomeDetailsFooter';
import { IncomeDetailsWebviewContainer } from './IncomeDetailsWebviewContainer';

/** The site's page about the income portfolios. */
export function IncomeDetails() {
  const { screen_caption } = useTranslations().income_details_screen;
  // The empty list ties this to the mount. The arrow returns the result of `logAnalytics`, which
  // React would take for a cleanup, so it mustn't be a value.
  useEffect(() => logAnalytics(analytics.screenLoad()), []);
  return (
    <ZUIPageWrapper navigationBarProps={{ title: screen_caption }}>
      <IncomeDetailsWebviewContainer />
      <IncomeDetailsFooter />
    </ZUIPageWrapper>
  );
}
