import { navigation } from '@/app/navigation/navigation';
import { apiAction, type ApiOptions, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { UserFlags } from '@/constants/flags';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import type { AppThunk } from '@/store/types';
import { getIsKycDetailsFetched } from '@/store/ui/selectors';
import { setKycCheckCompleteStatus, setKycDetailsFetchCompleted } from '@/store/ui/slice';

import { fetchUserInfoData } from './accountThunks';
import { putUserAccountMetadata } from './metadataThunks';
import {
  selectActiveOnboardingScreenRoute,
  selectOnboardingFlowType,
  selectOnboardingProduct,
} from './onboardingSelectors';
import type { KycAnswer } from './records';
import {
  getIsAtOnboardingCompleted,
  selectActEnabledForExistingUsers,
  selectCurrentProduct,
} from './selectors';
import { setKycDetails, setOnboardingProduct, updateUserProfile } from './slice';

type OnFailure = (failure: Failure) => void;

interface KycQuery {
  serviceType?: ProductEnum | null;
  flow?: 'OPTIONS';
}

/** Loads the steps of an onboarding and what was entered so far. Nothing named: those of the common one. */
const fetchDetails = (
  data: KycQuery | null,
  options: Pick<ApiOptions<KycAnswer>, 'showLoader' | 'onSuccess' | 'onFailure'>,
) => apiAction<KycAnswer>({ url: ApiUrls.ACCOUNT_KYC_DETAILS, data, ...options });

export const fetchKycDetails =
  (
    onSuccess?: () => void,
    onFailure?: OnFailure,
    sendServiceType = false,
    isOptionsFlow = false,
    serviceType?: ProductEnum,
  ): AppThunk =>
  (dispatch, getState) => {
    const query: KycQuery = {
      serviceType: serviceType ?? selectOnboardingProduct(getState()),
      ...(isOptionsFlow && { flow: 'OPTIONS' }),
    };
    dispatch(
      fetchDetails(sendServiceType ? query : null, {
        showLoader: true,
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** The unified onboarding is one for all products. */
const wealthQuery = (flowType: string | undefined, isForced = false): KycQuery | null =>
  isForced || flowType !== OnboardingFlowTypeVariants.UNIFIED
    ? { serviceType: ProductEnum.WEALTH }
    : null;

export const fetchWealthKycDetails =
  (onSuccess?: () => void, onFailure?: OnFailure, forceServiceType = false): AppThunk =>
  (dispatch, getState) => {
    const query = wealthQuery(selectOnboardingFlowType(getState()), forceServiceType);
    dispatch(
      fetchDetails(query, {
        showLoader: true,
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** What the start needs to know before it can decide whether somebody has to be led into the onboarding. */
export const fetchWealthKycDetailsOnAppLoad =
  (onSuccess?: () => void): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      fetchDetails(wealthQuery(selectOnboardingFlowType(getState())), {
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          dispatch(updateUserProfile({ detailsOption: details.kycFlowType }));
          dispatch(setKycCheckCompleteStatus(true));
          dispatch(setKycDetailsFetchCompleted());
          onSuccess?.();
        },
      }),
    );
  };

/** Opens the first step that isn't done, with nothing to go back to. Where all are done nothing happens. */
export const navigateToActOnboardingScreen = (): AppThunk => (_, getState) => {
  const name = selectActiveOnboardingScreenRoute(getState());
  if (!name) return;
  const step = { routes: [{ name, params: { isPreviousScreen: false } }] };
  navigation.reset({ routes: [{ name: OnboardingRoutes.ONBOARDING_CONTAINER, state: step }] });
};

/** Whoever enters the brokerage for the first time in this run is led on with the onboarding. */
export const fetchAtKycDetails =
  (onSuccess?: () => void, skipNavigation = false): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const canStay =
      skipNavigation ||
      getIsAtOnboardingCompleted(state) ||
      selectActEnabledForExistingUsers(state) ||
      getIsKycDetailsFetched(state);
    dispatch(
      fetchDetails(
        { serviceType: ProductEnum.ACTIVE_TRADING },
        {
          onSuccess: (details) => {
            dispatch(setKycDetails(details));
            dispatch(updateUserProfile({ detailsOption: details.kycFlowType }));
            if (!canStay) dispatch(navigateToActOnboardingScreen());
            dispatch(setKycDetailsFetchCompleted());
            onSuccess?.();
          },
        },
      ),
    );
  };

export const fetchAndNavigateToAtOnboardingScreen = (): AppThunk => (dispatch) => {
  const product = ProductEnum.ACTIVE_TRADING;
  dispatch(setOnboardingProduct(product));
  dispatch(
    fetchDetails(
      { serviceType: product },
      {
        showLoader: true,
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          dispatch(
            putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: product }, () =>
              dispatch(navigateToActOnboardingScreen()),
            ),
          );
        },
      },
    ),
  );
};

/** No product: the steps of the common onboarding. */
const queryFor = (product: ProductEnum | null): KycQuery | null =>
  !product || product === ProductEnum.ONEOVRA ? null : { serviceType: product };

/** The steps towards a product, without a loader over the app. */
export const fetchOnboardingSteps =
  (
    product: ProductEnum | null,
    onSuccess: () => void,
    onFailure?: OnFailure,
    showLoader = false,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      fetchDetails(queryFor(product), {
        showLoader,
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          dispatch(updateUserProfile({ detailsOption: details.kycFlowType }));
          dispatch(setKycDetailsFetchCompleted());
          onSuccess();
        },
        onFailure,
      }),
    );
  };

/** The steps as they are by now. Unlike the others it leaves the store alone, where a page may hold what isn't sent yet. */
export const lookAtOnboardingSteps =
  (onSuccess: (details: KycAnswer) => void): AppThunk =>
  (dispatch, getState) => {
    const query = queryFor(selectOnboardingProduct(getState()));
    dispatch(fetchDetails(query, { showLoader: false, onSuccess }));
  };

/** Outside the unified onboarding the steps are sent for the side that was visited last. */
export const turnTo =
  (side: ProductEnum): AppThunk =>
  (dispatch, getState) => {
    if (selectCurrentProduct(getState()) !== side)
      dispatch(putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: side }));
  };

/** From now on the steps are sent and looked up for this product. Load its steps with it. */
export const turnToOnboarding =
  (product: ProductEnum): AppThunk =>
  (dispatch) => {
    dispatch(setOnboardingProduct(product));
    dispatch(turnTo(product === ProductEnum.ACTIVE_TRADING ? product : ProductEnum.WEALTH));
  };

/** "Complete now": on with the steps towards a product, from wherever the customer left them. */
export const resumeOnboarding =
  (product: ProductEnum, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    dispatch(turnToOnboarding(product));
    // Without a step that is left, it was finished on another phone meanwhile.
    const open = () =>
      dispatch(
        selectActiveOnboardingScreenRoute(getState())
          ? navigateToActOnboardingScreen()
          : fetchUserInfoData(),
      );
    dispatch(fetchOnboardingSteps(selectOnboardingProduct(getState()), open, onFailure, true));
  };
