import { View } from 'react-native';

import { PORTFOLIO_CATEGORY_TYPES, WealthProductTypes } from '@/constants/portfolios';
import { useTheme } from '@/ui/theme/useTheme';
import { getIsPlovaPortfolio } from '@/utils/portfolios';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';
import type { Tab } from '@/wealth/dashboard/portfolio-cards/lists/tabs';
import { cmEmptyViewTestIds as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import { AddPortfolioCard } from './AddPortfolioCard';
import { CashInvitation, CmEmptyView } from './CmEmptyView';
import type { EmptyContent } from './getEmptyContent';

interface CatalogueEmptyViewProps extends EmptyContent {
  categories: Tab['categories'];
  onAddPortfolioCardPress: (type: string) => void;
  onPress: () => void;
}

/** An empty cash tab with a card for each portfolio that could stand in it; without the catalogue, a way there. */
export function CatalogueEmptyView({
  categories,
  onAddPortfolioCardPress,
  onPress,
  ...content
}: CatalogueEmptyViewProps) {
  const { spacing } = useTheme();
  const records =
    usePortfolioContent(WealthProductTypes.PLOVA, { showLoader: false, skipCarousel: true }).content
      ?.dataV2 ?? [];
  const [category] = categories;
  const wanted: unknown[] = [category, PORTFOLIO_CATEGORY_TYPES.CASH];
  const offered =
    categories.length > 1
      ? records.flatMap(({ portfolios = [] }) => portfolios)
      : (records.find((record) => wanted.includes(record.category))?.portfolios ?? []);
  // Hong Kong has one catalogue for both lines.
  const entries = offered.filter(({ portfolioType }) => getIsPlovaPortfolio(portfolioType));
  if (entries.length === 0)
    return <CmEmptyView {...content} category={category} onPress={onPress} />;
  return (
    <View style={{ paddingTop: spacing.s6 }} testID={ids.EMPTY_VIEW_CONTAINER}>
      <CashInvitation {...content} />
      {entries.map(({ portfolioType, title, description }) => (
        <AddPortfolioCard
          key={portfolioType}
          title={title}
          description={description}
          testID={ids.EMPTY_VIEW_ADD_PORTFOLIO_CARD + portfolioType}
          onPress={() => onAddPortfolioCardPress(portfolioType)}
        />
      ))}
    </View>
  );
}
