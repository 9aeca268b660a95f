import { toTab } from '@/app/navigation/homeTabs';
import { navigation } from '@/app/navigation/navigation';
import { step } from '@/app/product/useSubmit';
import { FlowId } from '@/constants/onboardingFlowIds';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { ActRoutes, OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { crossTransferStep } from '@/funding/add-funds/crossTransferStep';
import { ADD_FUNDS_ENTRY_EVENTS as EVENTS } from '@/funding/add-funds/entry/events';
import { logAnalytics } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';
import { fetchUserInfoData, refreshAfterChange } from '@/store/user/accountThunks';

/** The account takes a moment to open, in milliseconds. */
const OPENING_TIME = 3000;

const PRODUCT_TABS: Partial<Record<ProductEnum, RouteName>> = {
  [ProductEnum.WEALTH]: Routes.MP_HOME_TAB,
  [ProductEnum.CASH]: Routes.CM_HOME_TAB,
  [ProductEnum.ACTIVE_TRADING]: ActRoutes.TAB_HOME,
};

const waitForOpening = () => new Promise((resolve) => setTimeout(resolve, OPENING_TIME));

/** Ends the step of the first deposit, made or put off. The account doesn't open until the server knows. */
export function useEndFundingStep() {
  const dispatch = useAppDispatch();
  const { flow, product, region, isUnified } = useOnboardingSetting();
  const { sendSteps } = useSendStep();
  const isBasket = flow === FlowId.SG_RECOMMENDER;
  // These open their product line on a page of its own.
  const hasCompletion = flow === FlowId.SG_CASH_EXTENSION || (isBasket && isUnified);

  const crossStep = () =>
    step((done, failed) =>
      dispatch(crossTransferStep(product, REGIONS[region].currencies[0], done, failed)),
    );

  // Part of the sending, since the step may have gone behind the pages that it opened.
  const leave = async () => {
    await step((done) => dispatch(fetchUserInfoData(() => done(), done)));
    if (hasCompletion)
      return navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
        screen: OnboardingRoutes.EXTENSION_COMPLETION,
      });
    dispatch(refreshAfterChange({ showLoader: false }));
    const tab = toTab(PRODUCT_TABS[product] ?? Routes.TAB_HOME, undefined, region);
    navigation.reset({ routes: [{ name: Routes.DASHBOARD, params: tab }] });
  };

  const sendData = () => {
    if (!networkStatus.isNetworkConnected) return;
    sendSteps(async () => {
      await crossStep();
      logAnalytics(EVENTS.openAccountSuccess());
      await waitForOpening();
      await leave();
    });
  };

  const onSkip = () =>
    sendSteps(
      async () => {
        await crossStep();
        if (!hasCompletion)
          logAnalytics(isBasket ? EVENTS.skipTransferClick() : EVENTS.openAccountSuccess());
        await leave();
      },
      { button: 'secondary' },
    );

  return { product, isBasket, sendData, onSkip };
}
