import { useEffect } from 'react';

import { getStockId } from '@/constants/security';
import { type DailyPulseABTestingCategory, FeedbackEnum } from '@/constants/trade';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchTavrelConfig } from '@/store/trade-account/accountDataThunks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import {
  type DailyPulseCardData,
  type DailyPulseData,
  setDailyPulseFeedBack,
  setDailyPulseRead,
} from '@/trade/baskets-stories/store/dailyPulseThunks';

import { INSIGHTS_EVENTS } from './insightsEvents';
import { setPulseSeenToday } from './pulseSeen';
import { useDailyPulseData } from './useDailyPulseData';

const NO_CARDS: DailyPulseCardData[] = [];

/** What both forms of the daily pulse do: load the cards, mark the day read once it has any, and send feedback. */
export function useInsights(variant: DailyPulseABTestingCategory) {
  const dispatch = useAppDispatch();
  const { data, setData, onLoadMore, hasReachedEnd, isLoadingMore } = useDailyPulseData(variant);
  const cards = data?.cards ?? NO_CARDS;
  const date = cards.length > 0 ? data?.date : undefined;

  // The account's value stands above a card, and a link may have led past the brokerage's home.
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  useEffect(() => {
    if (!hasAccount) return;
    dispatch(fetchTavrelConfig());
    dispatch(fetchTotalCashBalance());
    dispatch(fetchHoldings());
  }, [hasAccount, dispatch]);

  useEffect(() => {
    if (!date) return;
    logAnalytics(INSIGHTS_EVENTS(variant).screenLoad());
    dispatch(
      setDailyPulseRead(date, () => {
        setPulseSeenToday();
        setData((held) => held && tickDay(held, date));
      }),
    );
  }, [date, variant, setData, dispatch]);

  const onFeedBack = (card: DailyPulseCardData, feedback: FeedbackEnum) => {
    if (!date) return;
    dispatch(setDailyPulseFeedBack(card.dailyPulseCategory, card.summaryId, date, feedback));
    const stock = card.tickerData?.[0];
    logAnalytics(
      INSIGHTS_EVENTS(variant).feedbackClick(
        feedback === FeedbackEnum.UPVOTE ? 'thumb_up' : 'thumb_down',
        stock && getStockId(stock.ticker, stock.exchange),
      ),
    );
  };
  return { cards, onLoadMore, hasReachedEnd, isLoadingMore, onFeedBack };
}

/** A tracker that came with the first page doesn't know yet that its day was read. */
function tickDay(data: DailyPulseData, date: string): DailyPulseData {
  const cards = data.cards?.map((card) => {
    if (!card.tracker) return card;
    const dates = card.tracker.dates.map((day) =>
      day.first === date ? { ...day, second: true } : day,
    );
    return { ...card, tracker: { ...card.tracker, dates } };
  });
  return { ...data, cards };
}
