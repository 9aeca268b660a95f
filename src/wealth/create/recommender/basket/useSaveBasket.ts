/*
 * Saves the categories as a new basket or as a change to an existing one. Both ways go through
 * whenAllowed, which either sends at once or opens the knowledge assessment and sends from its
 * callback. The request then runs inside submit, which gets the thunk's done and failed callbacks
 * and passes success on to the caller.
 */
import { CommonActions, useRoute } from '@react-navigation/native';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createBasket, openBasket, updateCreatedBasket } from '@/store/portfolio/basketThunks';
import type { PortfolioBasket } from '@/store/portfolio/records';
import { getKycDetails, selectCkaStatus } from '@/store/user/onboardingSelectors';
import { getIsSGIncomePortfolio } from '@/utils/portfolios';
import { toBasketItems, toPortfolioDetails } from '@/wealth/catalogue/store/basketEntries';
import type { RecommendedAllocation } from '@/wealth/catalogue/store/records';

type Categories = readonly RecommendedAllocation[];

/** Makes or changes the basket. One with an income portfolio takes the way through the knowledge assessment. */
export function useSaveBasket() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name } = useRoute();
  const { submit } = useSubmit();
  const isCkaPassed = useAppSelector(selectCkaStatus);
  const { recommendedBasket } = useAppSelector(getKycDetails);

  // Without an income portfolio, `send` gets the stored status as it is, even if that is false; an
  // empty list counts as having none. With one and no pass, nothing is sent until the assessment
  // calls back.
  function whenAllowed(
    entries: readonly { portfolioType: string }[],
    send: (isCKAPassed: boolean) => void,
  ) {
    const hasIncome = entries.some(({ portfolioType }) => getIsSGIncomePortfolio(portfolioType));
    if (!hasIncome || isCkaPassed) send(isCkaPassed);
    else
      navigation.navigate(Routes.INVESTMENT_KNOWLEDGE, {
        onSubmit: toRouteCallback(() => {
          // Nobody should find the assessment open again behind the basket.
          navigation.dispatch(CommonActions.navigate(name, {}, { pop: true, merge: true }));
          // The literal is needed because isCkaPassed in this closure still holds the value from
          // before the assessment.
          send(true);
        }),
        isCka: 'true',
      });
  }

  function onCreateBasket(categories: Categories, onCreated: () => void) {
    // Built before the check, so a detour through the assessment sends the categories as they were
    // at the call.
    const request = {
      basketType: 'RECOMMENDATION_BASKET',
      recommendedBasketAllocation: recommendedBasket,
      portfolioDetails: toPortfolioDetails(categories),
    } as const;
    whenAllowed(request.portfolioDetails, (isCKAPassed) =>
      submit((done, failed) => dispatch(createBasket({ ...request, isCKAPassed }, done, failed)), {
        lookAt: 'portfolios',
        onDone: onCreated,
      }),
    );
  }

  function onCreatedBasketUpdate(basketId: string, categories: Categories, onUpdated: () => void) {
    const basketItems = toBasketItems(categories);
    // What is taken out needs no assessment.
    whenAllowed(toPortfolioDetails(categories), () =>
      submit<PortfolioBasket>(
        (done, failed) => dispatch(updateCreatedBasket({ basketItems }, basketId, done, failed)),
        {
          lookAt: 'portfolios',
          // The returned basket is dispatched before onUpdated, so the caller's follow-up comes
          // after it.
          onDone: (basket) => {
            // New portfolios have their ids now.
            dispatch(openBasket(basket));
            onUpdated();
          },
        },
      ),
    );
  }

  return { onCreateBasket, onCreatedBasketUpdate };
}
