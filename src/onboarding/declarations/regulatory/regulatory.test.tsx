import { fireEvent, screen, within } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import { testIds as popupIds } from '@/onboarding/identity/upload/ConfirmPopup';
import { copyText } from '@/platform/clipboard';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

import { getNotice } from './RegulatoryInfoFormConfig';

jest.mock('@/platform/clipboard');

const { ACTIVE_TRADING, CASH, WEALTH } = ProductEnum;
const STEP = 'regulatoryInformation';
const button = (name: RegExp) => screen.getByRole('button', { name });
const route = () => navigation.getCurrentRoute()?.name;

async function press(name: RegExp) {
  fireEvent.press(button(name));
  await settle();
}

async function sayYes(question: string) {
  fireEvent.press(within(await screen.findByTestId(question)).getByRole('radio', { name: 'Yes' }));
}

test.each([
  ['isRelatedToCompany', ACTIVE_TRADING, true, 'declaration'],
  ['isRelatedToCompany', WEALTH, true, undefined],
  ['isPoliticallyExposed', WEALTH, true, 'declaration'],
  ['isPoliticallyExposed', WEALTH, false, undefined],
  ['isPoliticallyExposed', CASH, true, undefined],
  ['isLicensedWithSFCorHKMA', CASH, false, 'consentLetter'],
])('a yes to %s for %s (sheet on: %s) brings %s', (answer, product, hasSheet, notice) => {
  expect(getNotice({ [answer]: true }, product, hasSheet)).toBe(notice);
});

test('for the brokerage a yes needs details and a confirmation, and survives a refusal', async () => {
  const { backend } = await openStep('victor', STEP, { product: ACTIVE_TRADING });
  await sayYes('isPoliticallyExposed');
  for (const text of ['  ', 'x'.repeat(1001)]) {
    fireEvent.changeText(screen.getByPlaceholderText('Details'), text);
    expect(button(/^next$/i)).toBeDisabled();
  }
  fireEvent.changeText(screen.getByPlaceholderText('Details'), 'Judge ');

  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  await press(/^next$/i);
  expect(bodies).toEqual([]);
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 400, message: 'Not now' });
  await press(/^confirm$/i);
  expect(route()).toBe(OnboardingRoutes.REGULATORY_INFORMATION);

  await press(/^next$/i);
  await press(/^confirm$/i);
  expect(backend.customer('victor').assessment.regulatoryInformation).toMatchObject({
    isPoliticallyExposed: true,
    pepDetails: 'Judge',
    isRelatedToCompany: false,
  });
  expect(route()).toBe(OnboardingRoutes.ACCEPT_CONTRACT);
});

test.each([
  ['victor', ACTIVE_TRADING],
  ['jason', undefined],
  ['liam', undefined],
])('a yes that becomes a no takes its details back (%s)', async (account, product) => {
  const { backend } = await openStep(account, STEP, {
    product,
    prepare: ({ customer }) => {
      customer(account).assessment.regulatoryInformation = {
        isPoliticallyExposed: true,
        pepDetails: 'Judge',
        isRelatedToCompany: true,
        relatedToCompanyDetails: 'Director of Acme',
      };
    },
  });
  const question = await screen.findByTestId('isPoliticallyExposed');
  fireEvent.press(within(question).getByRole('radio', { name: 'No' }));
  await press(/^next$/i);
  const confirm = screen.queryByRole('button', { name: /^confirm$/i });
  if (confirm) await press(/^confirm$/i);
  expect(backend.customer(account).assessment.regulatoryInformation).toMatchObject({
    isPoliticallyExposed: false,
    pepDetails: '',
    isRelatedToCompany: true,
    relatedToCompanyDetails: 'Director of Acme',
  });
});

test.each(['DIY', 'PORTFOLIO_AI'] as const)(
  'a hidden yes without details holds nobody up on the road %s, and goes back as it is',
  async (selection) => {
    const { backend } = await openStep('arjun', STEP, {
      product: WEALTH,
      selection,
      prepare: ({ customer }) => {
        customer('arjun').assessment.regulatoryInformation = { isPoliticallyExposed: true };
      },
    });
    const others = { ...backend.customer('arjun').assessment };
    await sayYes('affiliatedWithStockExchange');
    expect(screen.queryByTestId('isPoliticallyExposed')).toBeNull();
    const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
    await press(/^next$/i);
    await press(/^confirm$/i);
    expect(bodies).toMatchObject([
      {
        isRegulatoryInformationStepCrossed: true,
        financialAssessment: {
          ...others,
          regulatoryInformation: { isPoliticallyExposed: true, affiliatedWithStockExchange: true },
        },
      },
    ]);
  },
);

test('a licence in Hong Kong is sent after the note about the letter of consent', async () => {
  jest.mocked(copyText).mockResolvedValue(true);
  const { backend } = await openStep('jason', STEP);
  await sayYes('isLicensedWithSFCorHKMA');
  await press(/^next$/i);
  await press(/^Copy Ovra, Compliance, /);
  expect(copyText).toHaveBeenCalledWith('Ovra, Compliance, 2 Example Road Central, Hong Kong');
  expect(await screen.findByText('Copied')).toBeOnTheScreen();
  expect(route()).toBe(OnboardingRoutes.REGULATORY_INFORMATION);
  fireEvent.press(screen.getByTestId(popupIds.SUBMIT_BUTTON));
  await settle();
  expect(backend.customer('jason').assessment.regulatoryInformation).toMatchObject({
    isLicensedWithSFCorHKMA: true,
  });
});
