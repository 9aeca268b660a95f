import { MetaFlags } from '@/constants/flags';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { GroupedPortfoliosTabCategories } from '@/constants/wealth';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { Tab } from '@/wealth/dashboard/portfolio-cards/lists/tabs';
import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';
import { cardsTabSectionTestIDs } from '@/wealth/dashboard/portfolio-cards/testIds';

import { AddPortfolioCard } from './AddPortfolioCard';
import { CatalogueEmptyView } from './CatalogueEmptyView';
import { CmEmptyView } from './CmEmptyView';
import { EmptyView } from './EmptyView';
import { getEmptyContent } from './getEmptyContent';
import { useCashReturnData } from './useCashReturnData';

const { FLEXI } = GroupedPortfoliosTabCategories;

interface EmptyTabProps {
  tab: Tab;
  isCash: boolean;
  onAddPortfolioCardPress: (type: string) => void;
  onPress: () => void;
}

/** Invites the customer to a first portfolio of a tab's kind. */
export function EmptyTab({ tab: { categories }, isCash, ...ways }: EmptyTabProps) {
  const texts = useTranslations().grouped_portfolios_tab;
  const { isSG } = useProductAndCountry();
  const isReskin = useIsReskin();
  const returns = useCashReturnData();
  const hasUsd = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.PLOVA_GUARANTEED_USD)),
  );
  const hasSrs = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.SRS_PLOVA_FLEXI),
  );
  const hasNewTexts = isSG && isReskin;
  const content = getEmptyContent(texts, { categories, isCash, hasNewTexts, hasUsd, returns });
  if (!isCash) return <EmptyView {...content} onPress={ways.onPress} />;

  const { srs_caption, srs_description } = texts.empty_section_content[FLEXI];
  return (
    <>
      {isReskin ? (
        <CmEmptyView {...content} category={categories[0]} onPress={ways.onPress} />
      ) : (
        <CatalogueEmptyView {...content} {...ways} categories={categories} />
      )}
      {isSG && hasSrs && categories.length === 1 && categories[0] === FLEXI && (
        <AddPortfolioCard
          title={srs_caption}
          description={
            <Interpolate
              str={srs_description}
              components={{ SRS: <ZUITextView variant="Caption1-Semi" /> }}
            />
          }
          testID={cardsTabSectionTestIDs.SRS_CTA}
          onPress={() => ways.onAddPortfolioCardPress(PORTFOLIO_TYPES.SRS_CASH)}
        />
      )}
    </>
  );
}
