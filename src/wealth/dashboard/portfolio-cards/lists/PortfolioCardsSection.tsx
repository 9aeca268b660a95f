import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { addPackage } from '@/ui/testIds';
import { GroupedPortfolioTypeEnum as Group } from '@/wealth/catalogue/store/enums';

import { CardList } from './CardList';
import { EmptyView } from './empty/EmptyView';
import type { PortfolioListProps } from './listProps';
import { sortIntoSections } from './sections';
import { useListNavigation } from './useListNavigation';

const testIds = addPackage({ CONTAINER: 'container' });

/** The portfolios of a group that has no categories to choose from. */
export function PortfolioCardsSection({
  portfolioGroupType,
  bannerComponent,
  ...actions
}: PortfolioListProps) {
  const texts = useTranslations().grouped_portfolios_tab.empty_section_content;
  const group = useAppSelector(getGroupedPortfolios)[portfolioGroupType];
  const { navigateToPortfolioDetails, navigateToChoosePortfolio } =
    useListNavigation(portfolioGroupType);
  const contents: Partial<Record<string, typeof texts.allCash>> = {
    [Group.INCOME]: texts.PASSIVE_INCOME,
    [Group.PLOVA]: texts.allCash,
    [Group.PLOVA_GUARANTEED]: texts.allCash,
  };
  const content = contents[portfolioGroupType] ?? texts.allManaged;
  return (
    <View testID={testIds.CONTAINER}>
      {bannerComponent?.()}
      <CardList
        {...actions}
        {...sortIntoSections(group)}
        empty={<EmptyView {...content} onPress={navigateToChoosePortfolio} />}
        canShowCoachMark
        canShowRecommendation={portfolioGroupType === Group.INVESTMENTS}
        onPress={navigateToPortfolioDetails}
      />
    </View>
  );
}
