import { ScrollView, View } from 'react-native';

import { WealthProductTypes } from '@/constants/portfolios';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';
import { getIsPlovaPortfolio } from '@/utils/portfolios';
import { logChoosePortfolio, logViewPortfolio } from '@/wealth/catalogue/choice/choiceEvents';
import type { CashChoiceParams } from '@/wealth/catalogue/choice/params';
import { usePortfolioPopup } from '@/wealth/catalogue/choice/usePortfolioPopup';
import { CatalogueSkeleton } from '@/wealth/catalogue/select-portfolio/CatalogueSkeleton';
import { findWanted } from '@/wealth/catalogue/select-portfolio/useCatalogue';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

import { CashCategory } from './CashCategory';
import { type CashChoiceHost, useCashChoice } from './useCashChoice';

type SelectCashPortfolioProps = CashChoiceHost & { route: { params?: CashChoiceParams } };

/** All cash portfolios, as a step of the onboarding or on the dashboard, whose page scrolls by itself. */
export function SelectCashPortfolio(props: SelectCashPortfolioProps) {
  const { type, sourceScreen } = props.route.params ?? {};
  const { spacing } = useTheme();
  const setting = props.isDashboardFlow ? 'Dashboard' : 'Onboarding';
  const { content, hasFailed, retry } = usePortfolioContent(WealthProductTypes.PLOVA, {
    showLoader: false,
    skipCarousel: true,
  });
  const onSubmit = useCashChoice(props, sourceScreen);
  const onConfirm = (entry: CatalogueEntry, fundingType?: string) => {
    onSubmit(entry.portfolioType, entry.config, fundingType);
    logChoosePortfolio(entry, setting);
  };
  const { openPopup, popup } = usePortfolioPopup({ content, onConfirm });
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (!content) return <CatalogueSkeleton />;

  const onPortfolioBrowse = (entry: CatalogueEntry) => {
    logViewPortfolio(entry, setting);
    openPopup(entry);
  };
  // Hong Kong has one catalogue for both product lines.
  const cash = content.data.filter(({ portfolios = [] }) =>
    portfolios.some(({ portfolioType }) => getIsPlovaPortfolio(portfolioType)),
  );
  const wanted = findWanted(cash, { type });
  const categories = wanted ? [wanted, ...cash.filter((one) => one !== wanted)] : cash;
  const Page = props.isDashboardFlow ? View : ScrollView;
  return (
    <>
      <Page style={props.isDashboardFlow && { marginTop: spacing.s4 }}>
        {categories.map((category) => (
          <CashCategory
            key={category.key}
            category={category}
            content={content}
            onBrowse={onPortfolioBrowse}
            onConfirm={onConfirm}
          />
        ))}
      </Page>
      {popup}
    </>
  );
}
