import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { selectSRSDepositAmount } from '@/store/user/selectors';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import type { Fault } from '@backend/http/faults';
import type { Backend } from '@backend/index';

const route = () => navigation.getCurrentRoute()?.name;
const siti = (backend: Backend) => backend.customer('siti');
const depositsOf = (backend: Backend, amount: number) =>
  backend.possessions('siti').movements.filter((one) => Number(one.amount) === amount);

async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function enterAmount(amount: string) {
  for (const key of amount) await press(key === '.' ? /point|decimal|^\.$/i : key);
  await press(/^next$/i);
}
async function agree() {
  await press(/agree to the terms/, 'checkbox');
  const pdf = await waitFor(() => screen.UNSAFE_getByType('Pdf' as never));
  fireEvent(pdf, 'loadComplete', 3);
  fireEvent(pdf, 'pageChanged', 2, 3);
  expect(screen.getByRole('button', { name: /^agree$/i })).toBeDisabled();
  fireEvent(pdf, 'pageChanged', 3, 3);
  await press(/^agree$/i);
}

const withGaps: Prepare = (backend) => {
  delete siti(backend).details.maritalStatus;
  delete siti(backend).details.everBeenBankrupt;
};
async function fillGaps() {
  await press(/^Personal details/);
  await press(/^Marital status/);
  await press('Single', 'radio');
  await press('Confirm all', 'checkbox');
  expect(screen.getByRole('button', { name: /^confirm$/i })).toBeDisabled();
  await agree();
  await press(/^confirm$/i);
}
async function addBank() {
  await press(/^SRS bank/);
  await press(/OCBC/, 'radio');
  fireEvent.changeText(screen.getByLabelText('SRS account number'), '501234567002');
  await settle();
  expect(screen.getByDisplayValue('501-234567-002')).toBeOnTheScreen();
  await press(/^next$/i);
}
const open = (prepare?: Prepare) =>
  openScreen('siti', Routes.ADD_FUNDS, { portfolioId: 100_307 }, prepare);

test('who is ready gives the instruction at once, and only once', async () => {
  const { backend } = await open();
  await enterAmount('7');
  expect(screen.getByText('Enter at least S$50')).toBeOnTheScreen();
  await press('1');
  fireEvent.press(screen.getByRole('button', { name: /^next$/i }));
  await settle();
  const submit = await screen.findByRole('button', { name: /^submit$/i });
  fireEvent.press(submit);
  fireEvent.press(submit);
  await settle();
  expect(screen.getByText('Your bank pays')).toBeOnTheScreen();
  expect(depositsOf(backend, 71)).toHaveLength(1);

  // A browser's Back leads to the form: the same is the same deposit, and another amount is another one.
  act(() => navigationRef.goBack());
  await press(/^submit$/i);
  act(() => navigationRef.goBack());
  await press(/^change/i);
  await press('5');
  await press(/^next$/i);
  await press(/^submit$/i);
  expect(screen.getByText('Your bank pays')).toBeOnTheScreen();
  expect([71, 715].map((amount) => depositsOf(backend, amount).length)).toEqual([1, 1]);
});

const refused: Fault = { body: { data: { message: 'This deposit was refused.' } } };

test.each<[Fault, number, string]>([
  [refused, 0, Routes.SRS_ADDITIONAL_DETAILS],
  [{ answer: 'lost' }, 1, Routes.PORTFOLIO_CARDS],
])('the answer %j shows no success and stays pending', async (fault, count, place) => {
  const { backend, store } = await open(withGaps);
  backend.faults.next('CONFIRM_DEPOSIT', fault);
  await enterAmount('81');
  await press(/^next$/i);
  await fillGaps();
  await waitFor(() => expect(route()).toBe(place));
  expect(selectSRSDepositAmount(store.getState())).toBe(81);
  expect(depositsOf(backend, 81)).toHaveLength(count);
});

test('what other answers have taken back after a refused deposit doesn’t stay on record', async () => {
  const { backend } = await open((given) => {
    const { details } = siti(given);
    for (const key of [
      'employmentStatus',
      'fundSourceToAdditionalDetails',
      'sourceOfFunds',
    ] as const)
      delete details[key];
    details.isPreviouslyEmployed = false;
  });
  const choose = async (question: string, answer: string) => {
    await press(new RegExp(`^${question}`));
    await press(answer, 'radio');
  };
  const type = (texts: Record<string, string>) => {
    for (const [label, text] of Object.entries(texts))
      fireEvent.changeText(screen.getByLabelText(label), text);
  };
  await enterAmount('81');
  await press(/^next$/i);
  await press(/^Personal details/);
  await choose('Do you pay tax in Singapore', 'Yes');
  await press('Confirm all', 'checkbox');
  await press(/^Employment and income/);
  await choose('Employment status', 'Employed');
  await choose('Employer’s country', 'Singapore');
  type({
    Employer: 'New & Co',
    Position: 'Boss',
    'Years with your employer': '3',
    'Employer’s postal code': '048616',
    'Employer’s address': '1 Raffles Place',
  });
  await choose('Source of funds', 'Other');
  type({ 'Please specify': 'Lottery' });
  await agree();
  backend.faults.next('CONFIRM_DEPOSIT', refused);
  await press(/^confirm$/i);
  expect(siti(backend).details).toMatchObject({
    employer: 'New & Co',
    isPreviouslyEmployed: null,
    sourceOfFundsIfOthersSelected: 'Lottery',
    additionalTaxInformation: { taxResidenceCountry: 'Singapore' },
  });

  await choose('Do you pay tax in Singapore', 'No');
  await choose('Employment status', 'Student');
  await choose('Source of funds', 'Salary');
  await press(/^confirm$/i);
  expect(siti(backend).details).toMatchObject({
    employmentStatus: 'Student',
    employer: '',
    employmentPosition: '',
    employerCountry: '',
    employerPostalCode: '',
    employerAddress: '',
    yearsOfServiceAtCurrentCompany: '',
    sourceOfFundsIfOthersSelected: '',
    additionalTaxInformation: null,
  });
  expect(depositsOf(backend, 81)).toHaveLength(1);
});

test('bank, details and instruction are recorded, and what wasn’t asked stays', async () => {
  const { backend, store } = await open((given) => {
    withGaps(given);
    given.situation('SRS bank missing', 'siti');
  });
  const banks = watchBodies(backend, 'BANK_DETAIL', 'POST');
  await enterAmount('92');
  await addBank();
  await fillGaps();
  expect(banks).toMatchObject([
    { bankName: 'OCBC', accountNumber: '501234567002', fundSource: 'SRS' },
  ]);
  expect(siti(backend).details).toMatchObject({
    maritalStatus: 'SINGLE',
    everBeenBankrupt: false,
    proficientInEnglish: true,
    annualIncome: '60,001 - 100,000',
  });
  expect(route()).toBe(Routes.ADD_FUNDS_SUCCESS);
  expect(selectSRSDepositAmount(store.getState())).toBeNull();
  expect(depositsOf(backend, 92)).toHaveLength(1);

  // A browser's Back leads past the success page.
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  await settle();
  expect(screen.getByRole('button', { name: '9' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^submit$/i })).toBeNull();
});

test('who has deleted an SRS account adds another one with a code', async () => {
  await open((given) => {
    given.situation('SRS bank missing', 'siti');
    siti(given).hasHadSrsBank = true;
  });
  await enterAmount('94');
  await addBank();
  expect(route()).toBe(Routes.ADD_FUNDS);
  fireEvent.changeText(await screen.findByTestId('otp_input_text'), '1234');
  await waitFor(() => expect(route()).toBe(Routes.SRS_ADDITIONAL_DETAILS));
});

test.each(['ready', 'with a bank', 'without a bank'])(
  'the cash onboarding of somebody %s opens the account',
  async (state) => {
    const { backend } = await openStep('siti', 'srsBankDetails', {
      product: ProductEnum.CASH,
      prepare: (given) => {
        if (state !== 'ready') withGaps(given);
        if (state === 'without a bank') given.situation('SRS bank missing', 'siti');
      },
    });
    await enterAmount('63');
    await (state === 'without a bank' ? addBank() : press(/^(next|submit)$/i));
    if (state !== 'ready') await fillGaps();
    await press(/^(done|got it)$/i);
    expect(depositsOf(backend, 63)).toHaveLength(1);
    expect(siti(backend).onboarding.cash).toBe('done');
  },
);

test('in the onboarding a refused instruction can be given again with another amount', async () => {
  const { backend } = await openStep('siti', 'srsBankDetails', {
    product: ProductEnum.CASH,
    prepare: withGaps,
  });
  backend.faults.next('CONFIRM_DEPOSIT', refused);
  await enterAmount('635');
  await press(/^next$/i);
  await fillGaps();
  await press(/^(go )?back$/i);
  await press(/delete|backspace/i);
  await press(/^next$/i);
  await press(/^submit$/i);
  await press(/^(done|got it)$/i);
  expect(depositsOf(backend, 63)).toHaveLength(1);
  expect(siti(backend).onboarding.cash).toBe('done');
});
