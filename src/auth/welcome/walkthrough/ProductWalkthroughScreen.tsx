import { useEffect, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';

import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { COUNTRIES, type Country } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { useLocale, useTranslations } from '@/localisation/context';
import type { Translations } from '@/localisation/strings';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LocaleImage } from './LocaleImage';
import { WalkthroughList } from './WalkthroughList';

const { PRODUCT_WALKTHROUGH: events } = onboardingAnalyticsEvents;

const testIds = addPackage({ container: 'product_workthrough_container' });

interface Page {
  imageKey: string;
  text: keyof Translations['product_walkthrough'];
  screenLoad: () => AnalyticsEventTuple;
}

const wealthPages: Page[] = [
  {
    imageKey: 'wealth_product_walkthrough_first',
    text: 'managed_portfolios_text',
    screenLoad: events.fullyManagedPortfoliosScreenLoad,
  },
  {
    imageKey: 'wealth_product_walkthrough_second',
    text: 'no_minimum_text',
    screenLoad: events.noMinimumScreenLoad,
  },
  {
    imageKey: 'wealth_product_walkthrough_third',
    text: 'experts_text',
    screenLoad: events.wealthExpertsScreenLoad,
  },
];

const tradePages = (second: Pick<Page, 'text' | 'screenLoad'>): Page[] => [
  {
    imageKey: 'trade_product_walkthrough_first',
    text: 'us_stocks_text',
    screenLoad: events.investInUSScreenLoad,
  },
  { imageKey: 'trade_product_walkthrough_second', ...second },
  {
    imageKey: 'trade_product_walkthrough_third',
    text: 'free_trades_text',
    screenLoad: events.freeTradesScreenLoad,
  },
];
const pagesWithAnalysis = tradePages({
  text: 'analysis_text',
  screenLoad: events.analysisRecommendationsScreenLoad,
});
const pagesWithSmallAmounts = tradePages({
  text: 'one_dollar_text',
  screenLoad: events.investFromOneUSDScreenLoad,
});

function getPages(product: ProductEnum, country: Country) {
  if (product !== ProductEnum.ACTIVE_TRADING) return wealthPages;
  return country === COUNTRIES.AU ? pagesWithSmallAmounts : pagesWithAnalysis;
}

/** What a product is good for, page by page. Fills the space that it is given. */
export function ProductWalkthroughScreen({ product }: { product: ProductEnum }) {
  const { appCountry } = useLocale();
  const { product_walkthrough: strings } = useTranslations();
  const styles = useStyles();
  const list = useRef<FlatList<Page>>(null);
  const [index, setIndex] = useState(0);
  const seen = useRef(new Set<string>());
  const pages = getPages(product, appCountry);
  const page = pages[index];

  useEffect(() => {
    // The pages come round again and again; each counts once.
    if (!page || seen.current.has(page.imageKey)) return;
    seen.current.add(page.imageKey);
    logAnalytics(page.screenLoad());
  }, [page]);

  return (
    <View testID={testIds.container} style={styles.container}>
      <WalkthroughList
        ref={list}
        data={pages}
        currentIndex={index}
        onIndexChange={setIndex}
        renderItem={(item) => (
          <View style={styles.page}>
            <LocaleImage imageKey={item.imageKey} style={styles.picture} />
            <ZUITextView role="heading" variant="Price4-Reg" style={styles.text}>
              {strings[item.text]}
            </ZUITextView>
          </View>
        )}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  container: { flex: 1, backgroundColor: colors.W02 },
  page: { flex: 1, paddingTop: spacing.s6, paddingBottom: spacing.s8, gap: spacing.s4 },
  picture: { flexGrow: 1 },
  text: { textAlign: 'center', paddingHorizontal: spacing.s6 },
}));
