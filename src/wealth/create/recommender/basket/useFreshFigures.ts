/*
 * Compares the mix on screen with the mix that was current when the store's figures last changed.
 * Once the two differ and the shares add up to the whole, the load sends the categories, with the
 * mix as its key. New figures in the store reset the comparison.
 */
import { useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import {
  entriesOf,
  mixOf,
  toRecommenderChange,
  totalOf,
  WHOLE,
} from '@/wealth/catalogue/store/basketEntries';
import { selectBasketFigures } from '@/wealth/catalogue/store/basketSelectors';
import type { RecommendedAllocation } from '@/wealth/catalogue/store/records';
import { updateRecommenderData } from '@/wealth/catalogue/store/requests';

/** Sends changed shares to the recommender as soon as they add up, for their figures and its warning. */
export function useFreshFigures(
  categories: readonly RecommendedAllocation[],
  isViewBasket: boolean,
) {
  const dispatch = useAppDispatch();
  const { somethingWentWrong } = useTranslations().settings;
  const figures = useAppSelector(selectBasketFigures);
  const mix = mixOf(categories);
  const [known, setKnown] = useState({ figures, mix });
  // Set while rendering, so the new figures are tied to the current mix before anything is
  // painted. The condition is false on the next pass, which ends the loop.
  if (known.figures !== figures) setKnown({ figures, mix });
  const isOutdated = known.figures === figures && known.mix !== mix;

  const onUpdateBasketData = (done: () => void, failed: () => void) =>
    dispatch(
      updateRecommenderData(toRecommenderChange(categories), done, isViewBasket, ({ response }) => {
        showToast(response?.data?.message || somethingWentWrong, { type: 'error' });
        failed();
      }),
    );
  // Shares that miss WHOLE stay marked as outdated but send nothing.
  const { hasFailed, retry } = useLoad(onUpdateBasketData, {
    key: mix,
    isEnabled: isOutdated && totalOf(entriesOf(categories)) === WHOLE,
  });
  return { isOutdated, hasFailed, retry };
}
