import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { logout, resetAppAction, resetAppCompleteAction, setUserInfoData } from '@/store/actions';

import type { TransferSummaryDetails } from './records';
import {
  accountMetadataStored,
  initialState,
  setCrossSellBanners,
  setKycDetails,
  setTradeInitialise,
  setTransferSummaries,
  setUserAccountMetadata,
  setUserFlag,
  updateUserAccountMetadata,
  updateUserDetails,
  updateUserInfoData,
  userReducer,
} from './slice';

const after = (...actions: Parameters<typeof userReducer>[1][]) =>
  actions.reduce(userReducer, structuredClone(initialState));
const signedIn = updateUserDetails({ userId: 'mei', accessToken: 'secret', isLoggedIn: true });

describe('the steps of the onboarding', () => {
  test('done and closed steps count as completed', () => {
    const accountSetupStatus = [
      { key: 'taxResidency', status: 'COMPLETED' as const, isScreen: true },
      { key: 'ckaTest', status: 'BLOCKED' as const, isScreen: true },
      { key: 'contractSigned', status: 'ACTIVE' as const, isScreen: true },
    ];
    expect(after(setKycDetails({ accountSetupStatus, mobileNumber: '1' })).kycDetails).toEqual({
      accountSetupStatus,
      mobileNumber: '1',
      stepCompleted: { taxResidency: true, ckaTest: true, contractSigned: false },
    });
  });

  test('older accounts have a map of them, new ones nothing', () => {
    const steps = { taxResidency: true };
    expect(after(setKycDetails({ accountSetupStatus: steps })).kycDetails).toEqual({
      accountSetupStatus: [],
      stepCompleted: steps,
    });
    expect(after(setKycDetails({})).kycDetails).toEqual({ accountSetupStatus: [] });
  });
});

test('a page of transfers that is fetched again stands at its place, without its former copy', () => {
  const summary = (id: string, totalAmount = 1) => ({ id, totalAmount }) as TransferSummaryDetails;
  const { transferSummaries } = after(
    setTransferSummaries({ data: [summary('x')], insertIndex: 0 }),
    setTransferSummaries({ data: [summary('a'), summary('b')], insertIndex: 0 }),
    setTransferSummaries({ data: [summary('b', 2), summary('c')], insertIndex: 0 }),
  );
  expect(transferSummaries).toEqual([summary('b', 2), summary('c'), summary('a'), summary('x')]);
});

test('an onboarding step leaves the rest of its section', () => {
  const { userInfo } = after(
    setUserInfoData({ userDetails: { name: 'Mei Lim', country: 'Singapore' }, riskScore: 3 }),
    updateUserInfoData({ userDetails: { annualIncome: '50,000' } }),
  );
  expect(userInfo).toEqual({
    userDetails: { name: 'Mei Lim', country: 'Singapore', annualIncome: '50,000' },
    riskScore: 3,
  });
});

test('banners count as loaded only when there were any', () => {
  const { crossSellBanners } = after(
    setCrossSellBanners({ screen: 'COMMON_HOMEPAGE', banners: { nudgeCards: [] } }),
    setCrossSellBanners({ screen: 'UCITS_ETFS' }),
  );
  expect(crossSellBanners.COMMON_HOMEPAGE).toEqual({
    nudgeCards: [],
    isCrossSellBannersLoaded: true,
  });
  expect(crossSellBanners.UCITS_ETFS).toEqual({ isCrossSellBannersLoaded: false });
});

describe('flags of the account', () => {
  test('the server wins over what was there before the login, not over what came since', () => {
    const { accountMetadata } = after(
      setUserFlag({ flag: UserFlags.LAST_VISITED_PRODUCT, value: ProductEnum.WEALTH }),
      setUserFlag({ flag: UserFlags.ONBOARDING_ENTRY_PRODUCT, value: ProductEnum.WEALTH }),
      signedIn,
      updateUserAccountMetadata({ [UserFlags.HAS_SEEN_TRADE]: true }),
      setUserAccountMetadata({
        [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ACTIVE_TRADING,
        [UserFlags.HAS_SEEN_TRADE]: false,
      }),
    );
    expect(accountMetadata).toMatchObject({
      [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ACTIVE_TRADING,
      [UserFlags.ONBOARDING_ENTRY_PRODUCT]: ProductEnum.WEALTH,
      [UserFlags.HAS_SEEN_TRADE]: true,
    });
  });

  test('a change made while another was on its way is still to be sent', () => {
    const { unsentAccountMetadata } = after(
      signedIn,
      updateUserAccountMetadata({ [UserFlags.HAS_SEEN_TRADE]: true, [UserFlags.USER_TYPE]: 'a' }),
      setUserFlag({ flag: UserFlags.USER_TYPE, value: 'b' }),
      accountMetadataStored({ [UserFlags.HAS_SEEN_TRADE]: true, [UserFlags.USER_TYPE]: 'a' }),
    );
    expect(unsentAccountMetadata).toEqual({ [UserFlags.USER_TYPE]: 'b' });
  });

  test('another phone’s push registration is not this one’s', () => {
    const { accountMetadata } = after(
      signedIn,
      setUserAccountMetadata({ [UserFlags.FCM_REGISTERED_USER_ID]: 'mei' }),
    );
    expect(accountMetadata[UserFlags.FCM_REGISTERED_USER_ID]).toBeUndefined();
  });
});

test('a fresh start keeps the customer, a logout nothing but the fact of it', () => {
  const used = [
    signedIn,
    setUserInfoData({ riskScore: 3 }),
    setKycDetails({ mobileNumber: '81234567' }),
    setUserAccountMetadata({ [UserFlags.HAS_SEEN_TRADE]: true }),
    setTradeInitialise(true),
  ];
  const started = after(...used, resetAppAction(), resetAppCompleteAction());
  expect(started).toEqual({
    ...after(...used),
    initialiseTrade: false,
    isAccountMetadataFetched: false,
  });
  expect(after(...used, logout())).toEqual({ ...initialState, profile: { isLoggedOut: true } });
});
