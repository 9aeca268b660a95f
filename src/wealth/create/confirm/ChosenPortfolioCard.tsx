import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';

import { FeeNote } from './FeeNote';
import type { CatalogueLookup } from './useCatalogueEntry';

const SKELETON_HEIGHT = 168;

/** The catalogue's figures aren't those of a mix that the customer has made. */
const NO_FIGURES = { pastReturn: undefined, example: undefined, cutoffDate: undefined };

interface ChosenPortfolioCardProps extends CatalogueLookup {
  isOwnMix?: boolean;
}

/** The catalogue's card without its buttons, and what the portfolio will cost. */
export function ChosenPortfolioCard({
  entry,
  content,
  hasFailed,
  retry,
  isOwnMix,
}: ChosenPortfolioCardProps) {
  if (!content)
    return hasFailed ? (
      <LoadFailed compact onRetry={retry} />
    ) : (
      <CustomContentLoader height={SKELETON_HEIGHT}>
        <TextBox width="100%" height={SKELETON_HEIGHT} r={8} />
      </CustomContentLoader>
    );
  if (!entry) return null;
  return (
    <>
      <SelectPortfolioCardReskin
        data={isOwnMix ? { ...entry, ...NO_FIGURES } : entry}
        category={entry.parentGroupKey ?? ''}
        riskDesc={content.riskRatingData}
        riskRatingDescription={content.riskRatingDescriptions}
      />
      <FeeNote type={entry.portfolioType} />
    </>
  );
}
