import { useEffect } from 'react';

import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectAnalystRatingGraphData,
  selectStockOverviewData,
} from '@/trade/security/store/selectors';
import { fetchAnalystRatingGraphData } from '@/trade/security/store/thunks';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { AnalystRatingGraph } from './graphs/AnalystRatingGraph';

export function AnalystRatingGraphContainer({ stockId }: { stockId: string }) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().stock_details_screen.recommended_rating_section;
  const months = useAppSelector((state) => selectAnalystRatingGraphData(state, stockId));
  const currency = useAppSelector((state) => selectStockOverviewData(state, stockId)?.currency);
  const isMissing = months === undefined;
  useEffect(() => {
    if (isMissing) dispatch(fetchAnalystRatingGraphData(stockId));
  }, [dispatch, isMissing, stockId]);

  if (!months?.length) return null;
  return (
    <>
      <ZUIDivider />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.description_text}
      </ZUITextView>
      <AnalystRatingGraph data={months} currency={currency} />
    </>
  );
}
