import { navigation } from '@/app/navigation/navigation';
import type { Failure } from '@/app/request/apiAction';
import type { EndpointKey } from '@/constants/endpoints';
import { KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import type { AppThunk } from '@/store/types';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { fetchUserInfoData } from './accountThunks';
import { fetchAtKycDetails, fetchKycDetails } from './kycThunks';
import {
  patchDashboardKycDetails,
  patchUpdateCarDetails,
  patchUpdateEmploymentInfo,
  patchUpdateKycDetails,
  patchUpdateReportingCurrency,
  patchUpdateTaxInfo,
  updateTrustedContactDetails,
  uploadAIDocs,
} from './kycUpdateThunks';
import {
  getKycDetails,
  getUserDetails,
  selectUserResidentialInformation,
} from './onboardingSelectors';
import type { KycStepPatch, TrustedContact } from './records';
import { setOnboardingProduct } from './slice';

/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

async function signedIn(id: string) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(fetchUserInfoData());
  await settled();
  const activeStep = () =>
    getKycDetails(store.getState()).accountSetupStatus?.find(({ status }) => status === 'ACTIVE')
      ?.key;
  return { backend, store, activeStep };
}

test('a saved step leads on, also when the account can’t be read back', async () => {
  const { backend, store, activeStep } = await signedIn('arjun');
  store.dispatch(setOnboardingProduct(ProductEnum.ONEOVRA));
  store.dispatch(fetchKycDetails(undefined, undefined, true));
  await settled();
  const first = activeStep();

  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  const send = (step: KycStepPatch) => {
    store.dispatch(patchUpdateKycDetails(step, onSuccess, onFailure));
    return settled();
  };
  backend.faults.next('ACCOUNT_USER_INFO', { status: 500 });
  await send({
    currentStep: 'getStarted',
    detailsOption: 'manual',
    kycSource: KYC_SOURCE_MOBILE,
  });
  expect(first).toBe('getStarted');
  expect(activeStep()).toBe('basicInformation');
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onFailure).not.toHaveBeenCalled();

  await send({ currentStep: 'contractSigned', contractualInfoSigned: true });
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onFailure).toHaveBeenCalledWith(
    expect.anything(),
    expect.stringContaining('Previous step'),
  );
});

test('a later step undoes no earlier one, also when the account couldn’t be read back', async () => {
  const { backend, store } = await signedIn('arjun');
  backend.putAtStep('arjun', { step: 'contractSigned' });
  store.dispatch(fetchUserInfoData());
  await settled();
  const send = (step: KycStepPatch) => {
    store.dispatch(patchUpdateKycDetails(step));
    return settled();
  };
  const residency = {
    taxResidenceCountry: 'Malaysia',
    taxResidenceCountryAvailablity: 'yes',
    tin: 'SG12345678901',
    tinAvailablity: 'yes',
  } as const;
  backend.faults.next('ACCOUNT_USER_INFO', { status: 500 });
  const unit = '#05-06';
  await send({ currentStep: 'taxResidency', userDetails: { unit, taxInformation: [residency] } });
  expect(selectUserResidentialInformation(store.getState()).unit).toBe(unit);
  // The forms send all details on record, with their own answers among them.
  const userDetails = { ...getUserDetails(store.getState()), employer: 'Kallang Bakery' };
  await send({ currentStep: 'employmentInformation', userDetails });
  expect(backend.customer('arjun').details.taxInformation).toEqual([residency]);
});

type Update = (done: () => void, failed: (failure: Failure, message?: string) => void) => AppThunk;
test.each<[EndpointKey, Update]>([
  ['ACCOUNT_KYC_DETAILS', (...rest) => patchUpdateKycDetails({}, ...rest)],
  ['DASHBOARD_KYC_DETAILS', (...rest) => patchDashboardKycDetails({}, ...rest)],
  ['TAX_INFO_UPDATE', (...rest) => patchUpdateTaxInfo([], ...rest)],
  ['EMPLOYMENT_INFO_UPDATE', (...rest) => patchUpdateEmploymentInfo({}, ...rest)],
  ['ACCOUNT_UPDATE_CAR_RESULTS', (...rest) => patchUpdateCarDetails({}, ...rest)],
  [
    'PATCH_REPORTING_CURRENCY',
    (...rest) => patchUpdateReportingCurrency({ reportingCurrency: 'USD' }, ...rest),
  ],
  [
    'ACCOUNT_UPDATE_TRUSTED_CONTACT',
    (...rest) => updateTrustedContactDetails({} as TrustedContact, ...rest),
  ],
  ['ACCREDITED_INVESTOR_REQUEST', (...rest) => uploadAIDocs({ optedIn: true }, ...rest)],
])('a refusal that is wrapped in the answer of %s changes nothing', async (key, update) => {
  const { backend, store } = await signedIn('mei');
  const before = store.getState().userReducer;
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  const message = 'This number is taken.';
  backend.faults.next(key, { body: { status: '400', data: { code: 63_005, message } } });
  store.dispatch(update(onSuccess, onFailure));
  await settled();
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onFailure).toHaveBeenCalledWith(expect.anything(), message);
  expect(store.getState().userReducer).toEqual(before);
});

test('the brokerage leads a newcomer into the onboarding, once a run', async () => {
  const { store } = await signedIn('arjun');
  const reset = jest.spyOn(navigation, 'reset').mockImplementation();
  const onSuccess = jest.fn();
  store.dispatch(fetchAtKycDetails(onSuccess, true));
  await settled();
  expect(reset).not.toHaveBeenCalled();
  const again = await signedIn('arjun');
  for (let visit = 0; visit < 2; visit += 1) {
    again.store.dispatch(fetchAtKycDetails(onSuccess));
    await settled();
  }
  expect(onSuccess).toHaveBeenCalledTimes(3);
  expect(reset.mock.calls).toEqual([
    [
      {
        routes: [
          {
            name: OnboardingRoutes.ONBOARDING_CONTAINER,
            state: { routes: [{ name: expect.any(String), params: { isPreviousScreen: false } }] },
          },
        ],
      },
    ],
  ]);
});
