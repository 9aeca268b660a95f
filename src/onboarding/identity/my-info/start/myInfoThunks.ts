import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { getMyinfo } from '@/app/request/getMyinfo';
import { getApiUrl } from '@/app/request/urls/selectors';
import { API_STATUS, isStatus } from '@/constants/apiStatus';
import { ApiUrls } from '@/constants/endpoints';
import { DetailsOption } from '@/constants/onboarding';
import {
  deleteCodeVerifier,
  getCodeVerifier,
} from '@/onboarding/identity/my-info/authorisation/pkce';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { AppThunk } from '@/store/types';
import { validApiSuccess } from '@/store/user/kycReply';
import { fetchOnboardingSteps } from '@/store/user/kycThunks';
import { getKycDetails, selectOnboardingProduct } from '@/store/user/onboardingSelectors';
import type { MyInfoData, Profile, UserDetails } from '@/store/user/records';
import { getAccountConfigData, getProfile } from '@/store/user/selectors';
import { setKycDetails, updateUserInfoData, updateUserProfile } from '@/store/user/slice';
import { updateUserPersonalDetailsData } from '@/store/user/transforms';

/** The customer can put these right, or try again. */
const CORRECTABLE: readonly unknown[] = [
  API_STATUS.INVALID_DATE_OF_BIRTH,
  API_STATUS.INVALID_IDENTITY_NUMBER,
  API_STATUS.SESSION_TIMEOUT,
];

export type Retrieval =
  | { outcome: 'complete' | 'partial'; userDetails: UserDetails }
  | {
      outcome: 'refused';
      message?: string;
      isCorrectable: boolean;
      /** Somebody with this identity number has an account. */
      hasAccount: boolean;
    }
  | { outcome: 'loggedOut' };

export const setMyInfoExtraData =
  (myInfoExtraData: boolean): AppThunk =>
  (dispatch, getState) => {
    dispatch(setKycDetails({ ...getKycDetails(getState()), myInfoExtraData }));
  };

/** What the steps about the person start from. */
const keepOnProfile =
  (myInfoData: Profile['myInfoData'], more: Profile): AppThunk =>
  (dispatch) => {
    const status = myInfoData?.userDetails?.residentialStatus;
    if (status) keyValueStorage.setString('residentialStatus', status);
    dispatch(updateUserProfile({ sourceSrc: 'MyInfo', myInfoData, ...more }));
  };

const setMyInfoData =
  ({ userDetails, partialData }: MyInfoData): AppThunk =>
  (dispatch, getState) => {
    if (partialData) {
      // Whoever types the address that is missing has to say themselves whether their card shows it.
      const confirmResidentialAddress = Boolean(userDetails.street);
      const confirmed = { ...userDetails, confirmResidentialAddress };
      dispatch(updateUserInfoData({ userDetails: confirmed }));
      dispatch(updateUserPersonalDetailsData(confirmed));
      return;
    }
    const data = { userDetails, partialData: false, fromApi: true };
    dispatch(keepOnProfile(data, { detailsOption: DetailsOption.MY_INFO }));
    dispatch(updateUserInfoData({ userDetails: { confirmResidentialAddress: true } }));
    // The uploads have dropped out of the steps. Should this fail, the review's answer brings the list too.
    dispatch(fetchOnboardingSteps(selectOnboardingProduct(getState()), () => {}));
  };

/** Exchanges an authorisation code for the customer's details, and stores them. It fails when no answer comes. */
export const retrieveMyInfo =
  (code: string): AppThunk<Promise<Retrieval>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { accessToken, userId } = getProfile(state);
    const codeVerifier = getCodeVerifier(getAccountConfigData(state));
    const body = codeVerifier ? { code, codeVerifier } : { code };
    const answer = await getMyinfo<MyInfoData>(
      getApiUrl(state) + ApiUrls.MY_INFO,
      accessToken,
      body,
    );
    deleteCodeVerifier();

    // Whoever has the phone now must neither get these details nor be logged out for them.
    if (getProfile(getState()).userId !== userId) return { outcome: 'loggedOut' };
    if (typeof answer !== 'object') {
      dispatch(validApiSuccess(String(answer)));
      return { outcome: 'loggedOut' };
    }
    if (!('data' in answer)) {
      dispatch(setMyInfoData(answer));
      return {
        outcome: answer.partialData ? 'partial' : 'complete',
        userDetails: answer.userDetails,
      };
    }
    if (isStatus(answer.status, 'INCORRECT_REQ')) {
      const { code: reason, message } = answer.data;
      return {
        outcome: 'refused',
        message,
        isCorrectable: CORRECTABLE.includes(reason),
        hasAccount: reason === API_STATUS.INVALID_IDENTITY_NUMBER,
      };
    }
    dispatch(updateUserProfile({ isLoggedIn: false, detailsOption: DetailsOption.MY_INFO }));
    dispatch(setUserUnauthenticated());
    return { outcome: 'loggedOut' };
  };

/** The customer types their details: all of them, or what the government's lack. */
export const chooseManualEntry =
  (partial?: UserDetails): AppThunk =>
  (dispatch) => {
    if (partial) dispatch(updateUserPersonalDetailsData(partial));
    dispatch(updateUserInfoData({ userDetails: { confirmResidentialAddress: false } }));
    const data = partial ? { userDetails: partial, partialData: true } : null;
    dispatch(keepOnProfile(data, { detailsOption: DetailsOption.MANUAL, residentialData: null }));
  };
