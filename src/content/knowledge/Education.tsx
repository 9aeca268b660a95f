import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { getKnowledgeData } from '@/content/store/selectors';
import type { KnowledgeData } from '@/content/store/slice';
import { fetchKnowledgeData } from '@/content/store/thunks';
import { MirelComponent } from '@/content/widgets/MirelComponent';
import { ManagedPortfoliosSecondaryTab } from '@/home/connect/ManagedPortfoliosSecondaryTab';
import type { SecondaryTabHandle } from '@/home/connect/SecondaryTab';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { KnowledgeTab } from './KnowledgeTab';
import { KnowledgeTabSkeleton } from './KnowledgeTabSkeleton';

const testIDs = addPackage({
  TAB_SKELETON: 'knowledgeTabSkeleton',
  TAB_CONTAINER: 'tabContainer',
  ONE_TAB: 'singleTab',
  TAB_VIEW: 'tabView',
});

export interface EducationParams {
  /** The tab to open. */
  tab?: string;
  /** The product line that the customer comes from. */
  type?: string;
}

const NO_TABS: NonNullable<KnowledgeData['tabs']> = [];

/** Guides, videos and articles. */
export function Education() {
  const { colors } = useTheme();
  const { isSG } = useProductAndCountry();
  const { title } = useTranslations().knowledge_screen;
  const { tab, type } = useParams(Routes.KNOWLEDGE);
  const { tabs = NO_TABS, tabsData, defaultTab } = useAppSelector(getKnowledgeData);
  const tabView = useRef<{ setTabIndex: (index: number) => void }>(null);
  const secondaryTab = useRef<SecondaryTabHandle>(null);
  const current = useRef(0);

  // The cards show how far their reader is, who may come from one of them.
  const { isLoading, retry } = useStoreLoad(fetchKnowledgeData(), { refreshOnFocus: true });
  useEffect(() => {
    const text = 'Knowledge tab guides tab screenview';
    logEvent('screen_load', 'knowledge_guides', numbered(type), text, text);
    // Once; the line can't change while the screen is there.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  const wanted = tabs.findIndex(({ key }) => key === (tab ?? defaultTab));
  useEffect(() => {
    if (wanted < 0 || wanted === current.current) return;
    const timer = setTimeout(() => {
      current.current = wanted;
      tabView.current?.setTabIndex(wanted);
    });
    return () => clearTimeout(timer);
  }, [wanted, tab]);

  const hasTabs = tabs.length > 0;
  useEffect(() => {
    if (!hasTabs) return;
    endTransaction(SENTRY_TRANSACTIONS.WEALTH_KNOWLEDGE);
    endTransaction(SENTRY_TRANSACTIONS.BR_MANAGED_PORTFOLIO_LEARN);
  });

  const noteTab = (index: number) => {
    // What the screen has opened itself is no change by the customer.
    if (index === current.current) return;
    current.current = index;
    const key = tabs[index]?.key;
    const text = `Knowledge tab ${key} tab screenview`;
    logEvent('screen_load', `knowledge_${key}`, numbered(type), text, text);
  };
  return (
    <View testID={testIDs.TAB_CONTAINER} style={{ flex: 1, backgroundColor: colors.G01 }}>
      {hasTabs ? (
        <BrandTabWrapper
          ref={tabView}
          routes={tabs}
          title={title}
          showBackButton={false}
          testID={testIDs.TAB_VIEW}
          onTabIndexChange={noteTab}
          renderScene={({ position: _, jumpTo: __, ...scene }) => {
            const section = tabsData?.[scene.route.key]?.data;
            if (!section) return null;
            return (
              <KnowledgeTab
                {...scene}
                data={section[0]?.content ?? []}
                renderItem={(item) => <MirelComponent data={item} />}
                secondaryTabRef={secondaryTab}
              />
            );
          }}
        />
      ) : isLoading ? (
        <KnowledgeTabSkeleton testID={testIDs.TAB_SKELETON} />
      ) : (
        <LoadFailed onRetry={retry} />
      )}
      {isSG && (
        <ManagedPortfoliosSecondaryTab
          ref={secondaryTab}
          currentRoute={Routes.KNOWLEDGE}
          vertical={type}
        />
      )}
    </View>
  );
}
