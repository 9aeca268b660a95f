import { type ComponentType, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useLocale } from '@/localisation/context';
import { legacyColors } from '@/ui/theme/legacyColors';
import { CashOverview } from '@/wealth/catalogue/landing/cash/CashOverview';
import { CHOOSE_BUTTON_SPACE } from '@/wealth/catalogue/landing/ChooseButton';
import { Custom } from '@/wealth/catalogue/landing/custom/Custom';
import { ThemeOverview } from '@/wealth/catalogue/landing/theme/ThemeOverview';

import type { OverviewPageProps } from './OverviewPageProps';

type PortfolioOverviewProps = Pick<
  OverviewPageProps,
  'portfolioType' | 'insideDashboard' | 'isUpcomingOvraSelectPortfolio' | 'toggleTab'
>;

const PAGES = { cash: CashOverview, theme: ThemeOverview, custom: Custom } satisfies Record<
  string,
  ComponentType<OverviewPageProps>
>;

/** Which overview page a type has in the app's region, if any. */
export function useOverviewKind(portfolioType: PortfolioType): keyof typeof PAGES | undefined {
  const { PORTFOLIOS } = useLocale().countryConstants;
  const isOneOf = (...types: (PortfolioType | undefined)[]) => types.includes(portfolioType);
  if (isOneOf(PORTFOLIO_TYPES.CASH, PORTFOLIO_TYPES.PLOVA_HK_USD)) return 'cash';
  if (isOneOf(PORTFOLIOS.CUSTOM_USD, PORTFOLIO_TYPES.CUSTOM_SGD)) return 'custom';
  const isTheme = isOneOf(
    PORTFOLIOS.ESG_AND_CLEAN_ENERGY,
    PORTFOLIOS.CHINA_GROWTH,
    PORTFOLIOS.GLOBAL_INCOME,
    PORTFOLIOS.DISRUPTIVE_TECHNOLOGY,
    PORTFOLIOS.HEALTHCARE_INNOVATION,
  );
  return isTheme ? 'theme' : undefined;
}

const content = { paddingBottom: CHOOSE_BUTTON_SPACE, backgroundColor: legacyColors.WHITE_EIGHT };

/** The Overview tab: scrolls the type's page, and tells it when its picture is to move. */
export function PortfolioOverview(props: PortfolioOverviewProps) {
  const navigation = useAppNavigation();
  const kind = useOverviewKind(props.portfolioType);
  const scrollViewRef = useRef<ScrollView>(null);
  const [threshold, setThreshold] = useState(500);
  const [playGIF, setPlayGIF] = useState(false);
  if (!kind) return null;

  const Page: ComponentType<OverviewPageProps> = PAGES[kind];
  return (
    <ScrollView
      ref={scrollViewRef}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={content}
      onScroll={({ nativeEvent }) => setPlayGIF(nativeEvent.contentOffset.y > threshold)}
    >
      <Page
        {...props}
        navigation={navigation}
        playGIF={playGIF}
        scrollViewRef={scrollViewRef}
        onLayoutHero={({ nativeEvent }) => setThreshold(nativeEvent.layout.height / 2)}
      />
    </ScrollView>
  );
}
