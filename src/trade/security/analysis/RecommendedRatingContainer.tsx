import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECOMMENDED_RATING_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectAnalystRatingData } from '@/trade/security/store/selectors';
import { addPackage } from '@/ui/testIds';

import { AnalysisSectionWrapper } from './AnalysisSectionWrapper';
import { AnalystRatingGraphContainer } from './AnalystRatingGraphContainer';
import { AnalystRecommendationCard } from './AnalystRecommendationCard';
import { countVerdicts } from './ratings';

const testIDs = addPackage({
  CONTAINER: 'recommended_rating_container',
  TOOLTIP: 'recommended_rating_tooltip',
  MODAL: 'recommended_rating_tooltip_modal',
});

interface RecommendedRatingProps {
  stockId: string;
  testID?: string;
}

/** What the analysts recommend, today and over the past months. */
export function RecommendedRating({ stockId, testID = testIDs.CONTAINER }: RecommendedRatingProps) {
  const texts = useActTranslations().stock_details_screen.analyst_ratings_card_component;
  const rating = useAppSelector((state) => selectAnalystRatingData(state, stockId));
  const counts = countVerdicts(rating);
  if (!Object.values(counts).some(Boolean)) return null;
  return (
    <AnalysisSectionWrapper
      title={texts.analyst_ratings_caption}
      tooltipTitle={texts.analyst_ratings_caption}
      tooltipDescription={texts.modal_description_text}
      testID={testID}
      onToolipPress={() => logAnalytics(RECOMMENDED_RATING_EVENTS.analystTooltipClick())}
    >
      <AnalystRecommendationCard {...counts} total={rating?.ratingsNestTotal ?? 0} />
      <AnalystRatingGraphContainer stockId={stockId} />
    </AnalysisSectionWrapper>
  );
}
