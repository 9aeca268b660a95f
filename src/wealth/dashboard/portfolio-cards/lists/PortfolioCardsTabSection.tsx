import { View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { useTheme } from '@/ui/theme/useTheme';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { CardList } from './CardList';
import { EmptyTab } from './empty/EmptyTab';
import type { PortfolioListProps } from './listProps';
import { sortIntoSections } from './sections';
import { getTabs, isGuaranteed } from './tabs';
import { useIsReskin } from './useIsReskin';
import { useListNavigation } from './useListNavigation';
import { useSelectedTab } from './useSelectedTab';

/** The managed or the cash portfolios, by category. */
export function PortfolioCardsTabSection({
  portfolioGroupType,
  bannerComponent,
  ...actions
}: PortfolioListProps) {
  const { spacing } = useTheme();
  const { tab_titles } = useTranslations().grouped_portfolios_tab;
  const { isHK, isSG } = useProductAndCountry();
  const isReskin = useIsReskin();
  const group = useAppSelector(getGroupedPortfolios)[portfolioGroupType];
  const { navigateToPortfolioDetails, exploreTab, navigateToPortfolioData } =
    useListNavigation(portfolioGroupType);

  const isCash = portfolioGroupType === GroupedPortfolioTypeEnum.PLOVA;
  const tabs = getTabs(group, { isCash, isHK, isReskin }, tab_titles);
  const hasGuaranteedTab = isGuaranteed(tabs[1]?.categories[0]);
  const [index, select] = useSelectedTab(tabs, group, isSG && isReskin && hasGuaranteedTab);
  const position = useDerivedValue(() => index);
  const tab = tabs[index] ?? tabs[0];
  const routes = tabs.map(({ title }, key) => ({ key: String(key), title }));
  return (
    <View>
      <ZUITabBar
        condensed={tabs.length > 3}
        capitalizeLabel={false}
        navigationState={{ index, routes }}
        position={position}
        jumpTo={(key) => select(Number(key))}
        containerStyle={{ marginTop: spacing.s3 }}
      />
      {bannerComponent?.()}
      <CardList
        {...actions}
        {...sortIntoSections(group, tab.categories)}
        empty={
          <EmptyTab
            tab={tab}
            isCash={isCash}
            onPress={() => exploreTab(tab)}
            onAddPortfolioCardPress={(type) => navigateToPortfolioData(tab, type)}
          />
        }
        canShowCoachMark={index === 0}
        canShowRecommendation={!isCash && index === 0}
        onPress={navigateToPortfolioDetails}
      />
    </View>
  );
}
