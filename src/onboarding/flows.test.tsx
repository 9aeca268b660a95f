import { act } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import type { FlowId } from '@/constants/onboardingFlowIds';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes as R } from '@/constants/routes';
import { fileSystem } from '@/platform/fileSystem';
import type { LiveCameraProps } from '@/platform/LiveCamera.types';
import { pickers } from '@/platform/pickers';
import { selectFlowId } from '@/store/user/onboardingSelectors';
import { openStep } from '@/testing/openStep';
import { carryUploads } from '@/testing/pickFiles';
import { choose, goBackTo, press, type Walker, walkTo } from '@/testing/walkOnboarding';

jest.mock('@/platform/LiveCamera', () => ({
  LiveCamera: ({ ref }: LiveCameraProps) => {
    const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
    const uri = 'file:///cache/photo.jpg';
    useImperativeHandle(ref, () => ({ takePhoto: async () => ({ path: uri, uri }) }));
    return null;
  },
}));

interface Walk {
  from: Parameters<typeof openStep>;
  /** Before the walk begins. */
  first?: () => Promise<void>;
  instead?: Walker['instead'];
  /** On reaching the first screen, the customer goes back to the second and answers anew. */
  change?: [at: string, backTo: string, answer: () => Promise<void>];
  /** What the backend has of the customer in the end. */
  holds: object;
}

const { ACTIVE_TRADING, CASH, WEALTH } = ProductEnum;

const raise = (at: string = R.ACCEPT_CONTRACT): Walk['change'] => [
  at,
  R.EMPLOYMENT_DETAILS,
  () => choose('Annual income', '200,001 - 300,000'),
];
const lessRisk = (at: string): Walk['change'] => [
  at,
  R.RISK_PREFERENCE,
  () => press(/^High/, 'radio'),
];

const born = { gender: 'MALE', month: 'Mar', year: '1990' };
const job = { occupation: 'Analyst', employer: 'Harbour Bank', annualIncome: '200,001 - 300,000' };
const wealth = {
  employerAddress: '1 Quay',
  employmentPosition: 'Lead',
  netLiquidAsset: 'IS_BETWEEN_100001_TO_250000',
  sourceOfWealth: expect.arrayContaining(['Business']),
};
const taxedIn = (taxResidenceCountry: string, answers: object) => [
  { taxResidenceCountry: 'US', taxResidenceCountryAvailablity: 'no' },
  { taxResidenceCountry, ...answers },
];
const singaporean = {
  ...born,
  ...job,
  identityNumber: 'S7654321F',
  street: '1 Raffles Place',
  zip: '048616',
  taxInformation: taxedIn('Singapore', { tin: 'S7654321F' }),
};
const mobile = { number: '81234567', verified: true };
const investor = {
  investmentObjective: { goal: 'HOME' },
  investmentTimeHorizon: 'MORE_THAN_TEN',
  savedIncomePercentage: 'FIFTEEN_TO_TWENTY_FIVE',
};

const toRecommender: Walker['instead'] = {
  async [R.FLOW_SELECTION]() {
    await press(/^Recommend portfolios/, 'radio');
    await press(/^next$/i);
  },
};

const WALKS: Record<FlowId, Walk> = {
  SG_UNIFIED: {
    from: ['arjun', 'getStarted'],
    change: raise(),
    holds: { details: singaporean, mobile, wBenVersion: 8 },
  },
  SG_WEALTH_EXTENSION: {
    from: ['arjun', 'flowSelection', { product: WEALTH }],
    change: [R.RISK_PREFERENCE, R.EMPLOYMENT_DETAILS, () => choose('Net liquid', /^250,001/)],
    holds: {
      details: { ...wealth, netLiquidAsset: 'IS_BETWEEN_250001_TO_500000' },
      assessment: { ...investor, riskPreference: 'VERY_HIGH' },
      onboarding: { managed: 'done' },
    },
  },
  SG_CASH_EXTENSION: {
    from: ['arjun', 'choosePortfolio', { product: CASH }],
    holds: { onboarding: { cash: 'done' } },
  },
  SG_WEALTH_ONBOARDED_NEW_TRADE_USER: {
    from: ['siti', 'investmentKnowledge', { product: ACTIVE_TRADING }],
    holds: { isCarPassed: true, npsChecked: true, onboarding: { brokerage: 'done' } },
  },
  SG_WEALTH_ONBOARDED_RA1_TRADE_USER: {
    from: ['victor', 'employmentInformation', { product: ACTIVE_TRADING }],
    // There is no way back from this contract.
    change: raise(R.REGULATORY_INFORMATION),
    holds: { details: { ...job, ...wealth }, isCarPassed: true, onboarding: { brokerage: 'done' } },
  },
  SG_TRADE_NEW_USER: {
    from: ['arjun', 'productSelection', { variant: 'DEFAULT' }],
    instead: { [R.SELECT_PRODUCT_NEW]: () => press(/^start trading$/i) },
    change: raise(),
    holds: {
      details: { ...singaporean, ...wealth },
      mobile,
      isCarPassed: true,
      onboarding: { brokerage: 'done' },
    },
  },
  SG_WEALTH_NEW_USER: {
    from: ['arjun', 'productSelection', { variant: 'DEFAULT' }],
    change: lessRisk(R.ACCEPT_CONTRACT),
    holds: {
      details: { ...singaporean, ...wealth, annualIncome: '60,001 - 100,000' },
      assessment: { ...investor, riskPreference: 'HIGH' },
      onboarding: { managed: 'done' },
    },
  },
  SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER: {
    from: ['arjun', 'productSelection', { variant: 'DEFAULT' }],
    async first() {
      await press(/^start trading$/i);
      await goBackTo(R.SELECT_PRODUCT_NEW);
    },
    change: raise(),
    holds: { details: singaporean, assessment: investor, onboarding: { managed: 'done' } },
  },
  SG_TRADE_ONBOARDED_NEW_WEALTH_USER: {
    from: [
      'arjun',
      'choosePortfolio',
      {
        variant: 'DEFAULT',
        product: WEALTH,
        prepare(backend) {
          backend.customer('arjun').onboarding.brokerage = 'done';
          backend.putAtStep('arjun', { step: 'choosePortfolio', product: WEALTH });
        },
      },
    ],
    change: lessRisk(R.ACCEPT_CONTRACT),
    holds: { assessment: { ...investor, riskPreference: 'HIGH' }, onboarding: { managed: 'done' } },
  },
  SG_RECOMMENDER: {
    from: ['arjun', 'flowSelection', { variant: 'DEFAULT' }],
    instead: toRecommender,
    change: [R.REC_SAVING_MNGMT, R.REC_TIME_HORIZON, () => press('In 5 to 10 years', 'radio')],
    holds: {
      assessment: {
        investmentTimeHorizon: 'FIVE_TO_TEN',
        savedIncomePercentage: 'FIFTEEN_TO_TWENTY_FIVE',
      },
      onboarding: { managed: 'done' },
    },
  },
  HK_WEALTH_NEW_USER: {
    from: [
      'jason',
      'preSummaryScreen',
      {
        prepare({ customer }) {
          const jason = customer('jason');
          Object.assign(jason, { mobile: undefined, pendingPortfolio: undefined, assessment: {} });
          // The sign-up has asked for a preferred name, which isn't the one to sign with.
          jason.details = { firstName: 'Jay', citizenship: 'Canada' };
        },
      },
    ],
    change: raise(),
    holds: {
      details: {
        ...born,
        ...job,
        passportExpiryDate: '2090-12-31',
        state: 'Admiralty',
        taxInformation: taxedIn('Hong Kong', { tinAvailablity: 'no' }),
      },
      assessment: { investmentObjective: { goal: 'HOME' }, riskPreference: 'VERY_HIGH' },
      mobile,
      legalName: 'Jason Cheung',
      onboarding: { managed: 'done' },
    },
  },
  AU_TRADE_NEW_USER: {
    from: ['liam', 'identityInformation'],
    change: raise(),
    holds: {
      details: {
        ...born,
        ...job,
        medicareInformation: { medicareNumber: '2123456701' },
        suburb: 'Melbourne',
        taxInformation: taxedIn('Australia', { tin: '123456782' }),
      },
      mobile: { ...mobile, number: '412345678' },
      onboarding: { brokerage: 'done' },
    },
  },
};

/** Whose account is open is asked for the road too. */
const addedByRecommender: Walk = {
  from: ['arjun', 'flowSelection', { product: WEALTH }],
  instead: toRecommender,
  change: [R.REC_SAVING_MNGMT, R.REC_TIME_HORIZON, () => press('In 5 to 10 years', 'radio')],
  holds: { details: wealth, onboarding: { managed: 'done' } },
};

beforeEach(() => {
  carryUploads();
  jest.spyOn(pickers, 'getCameraPermission').mockResolvedValue('granted');
  jest.spyOn(fileSystem, 'getSize').mockResolvedValue(2048);
});
afterEach(() => {
  // A toast that never ends would hold back those of the next test.
  act(() => jest.advanceTimersByTime(10_000));
  jest.useRealTimers();
});

test.each([...Object.entries(WALKS), ['SG_RECOMMENDER', addedByRecommender] as const])(
  '%s is walked to its end, and the answers are kept as given',
  async (flow, { from, first, instead, change, holds }) => {
    const [account] = from;
    const { backend, store } = await openStep(...from);
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    const walker: Walker = { backend, account, instead, trail: [] };

    await first?.();
    if (change) await walkTo(walker, change[0]);
    expect(selectFlowId(store.getState())).toBe(flow);
    if (change) {
      const [, backTo, answer] = change;
      await goBackTo(backTo);
      await answer();
    }
    await walkTo(walker);

    expect(backend.requests().filter(({ status }) => Number(status) >= 400)).toEqual([]);
    expect(backend.customer(account)).toMatchObject(holds);
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).not.toContain(
      R.ONBOARDING_CONTAINER,
    );
  },
);
