import type { Ref } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { HOME_ANALYTICS } from '@/home/homeAnalytics';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { addPackage } from '@/ui/testIds';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { SecondaryTab, type SecondaryTabHandle, type SecondaryTabItem } from './SecondaryTab';

const testIDs = addPackage({ OVERVIEW: 'overview', ADVISE: 'advise', LEARN: 'learn' });

interface ManagedPortfoliosSecondaryTabProps {
  currentRoute: string;
  /** The group of the page: "plova" for cash management, which has the same pages. */
  vertical?: string;
  ref?: Ref<SecondaryTabHandle>;
}

/** Leads from the portfolios to the advice and to the guides, and back. */
export function ManagedPortfoliosSecondaryTab({
  currentRoute,
  vertical,
  ref,
}: ManagedPortfoliosSecondaryTabProps) {
  const navigation = useAppNavigation();
  const texts = useTranslations().brand_refresh.mp_secondary_tab;
  const tabs: SecondaryTabItem[] = [
    { name: texts.overview_text, route: Routes.MANAGED_PORTFOLIOS, testID: testIDs.OVERVIEW },
    { name: texts.advise_text, route: Routes.ADVISE, testID: testIDs.ADVISE },
    { name: texts.learn_text, route: Routes.KNOWLEDGE, testID: testIDs.LEARN },
  ];
  const open = ({ name, route }: SecondaryTabItem) => {
    const isCash = vertical === GroupedPortfolioTypeEnum.PLOVA;
    const click = isCash ? HOME_ANALYTICS.cmClick : HOME_ANALYTICS.mpClick;
    logAnalytics(click(name.toLowerCase()));
    if (route === Routes.KNOWLEDGE)
      startTransaction(SENTRY_TRANSACTIONS.BR_MANAGED_PORTFOLIO_LEARN, true, true);
    navigation.navigate(route);
  };
  return <SecondaryTab ref={ref} currentRoute={currentRoute} tabs={tabs} onTabPress={open} />;
}
