import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';
import type { Position } from '@backend/world/customer/onboarding/position';

type Step = { key: string; status: string };

async function start(id = 'arjun', position?: Position) {
  const backend = createBackend();
  if (position) backend.putAtStep(id, position);
  const app = await logIn(backend, id);
  const send = async (currentStep: string, sections = {}, serviceType?: string) =>
    app('ACCOUNT_KYC_DETAILS', { serviceType, currentStep, kycSource: 'MOBILE', ...sections });
  const active = async (serviceType?: string) => {
    const query = serviceType ? { serviceType } : undefined;
    const { body } = await app('ACCOUNT_KYC_DETAILS', undefined, { query });
    return body.accountSetupStatus.find(({ status }: Step) => status === 'ACTIVE')?.key;
  };
  const info = async () => (await app('ACCOUNT_USER_INFO')).body;
  return { backend, app, send, active, info };
}

/** Everything that all products ask for. */
async function introduce({ backend, app, send }: Awaited<ReturnType<typeof start>>) {
  await send('getStarted', { detailsOption: 'manual' });
  await send('basicInformation', { userDetails: { gender: 'MALE', year: '1990' } });
  const phone = '+65-81112222';
  await app('KYCVERIFYMOBILE', { phone });
  await app('KYCVERIFYOTP', { phone, otp: backend.outbox().at(-1)?.code });
  await send('employmentInformation', { userDetails: { employmentStatus: 'Retired' } });
  await send('identityInformation', { documents: {}, identityDocumentsReceived: false });
  await send('addressInformation', { userDetails: { city: 'Singapore' } });
  await send('taxResidency');
  return send('contractSigned', { contractualInfoSigned: true });
}

test('the common steps are taken in order, then each product adds its own', async () => {
  const session = await start();
  const { app, send, active, info } = session;
  expect(await active()).toBe('getStarted');
  expect(await send('taxResidency')).toMatchObject({
    status: 400,
    body: { code: 6000, message: expect.stringMatching(/^Previous step/) },
  });
  const { body } = await introduce(session);
  expect(body.accountSetupStatus.map(({ status }: Step) => status)).toEqual([
    ...Array.from({ length: 7 }, () => 'BLOCKED'),
    'COMPLETED',
  ]);
  expect((await info()).info).toMatchObject({
    commonOnboardingCompleted: true,
    documentStatus: { residencyProofUploaded: true },
    postKycFlowStatus: { showUploadDocuments: true },
    userDetails: { firstName: 'Arjun', year: '1990', city: 'Singapore' },
  });

  expect(await active('WEALTH')).toBe('choosePortfolio');
  const pendingPortfolio = { type: 'INCOME_PRESERVE', theme: null, isThemePortfolio: false };
  await app('ACCOUNTINFOURL', { pendingPortfolio }, { method: 'PATCH' });
  const wealth = async (step: string, sections?: object) => send(step, sections, 'WEALTH');
  await wealth('additionalEmploymentInformation');
  await wealth('investmentObjective', { financialAssessment: { riskPreference: null } });
  await wealth('regulatoryInformation');
  await wealth('riskPreference', { financialAssessment: { riskPreference: 'BALANCED' } });
  await wealth('ckaTest', {
    financialAssessment: { investmentKnowledgeV2: { isCkaFirstScreeningPassed: true } },
  });
  await wealth('suitablePortfolioCreation');
  expect(await active('WEALTH')).toBe('suitablePortfolioCreation');
  await wealth('suitablePortfolioCreation', { isSuitabilityCheckStepCrossed: true });
  await wealth('extensionCompletion', { isTerminalStepCompleted: true });
  expect(await active('WEALTH')).toBeUndefined();
  expect((await info()).wealthInfo).toMatchObject({
    isWealthOnboardingCompleted: true,
    isCkaPassed: true,
    financialAssessment: { riskPreference: 'BALANCED' },
  });
  expect(await active('ACTIVE_TRADING')).toBe('investmentKnowledge');
});

test.each([
  ['identity number', { identityNumber: 'S0000000X' }, 63005],
  [
    'tax number',
    { taxInformation: [{ taxResidenceCountry: 'Singapore', tin: 'S1111119Z' }] },
    99998,
  ],
  ['tax country', { taxInformation: [{ taxResidenceCountry: 'Cuba' }] }, 99999],
])('a wrong %s is refused, and nothing of it is kept', async (_name, userDetails, code) => {
  const { send, info } = await start();
  expect((await send('getStarted', { userDetails })).body.code).toBe(code);
  expect((await info()).info.userDetails).toEqual({ firstName: 'Arjun', lastName: 'Menon' });
});

test('an address abroad brings the tax step up again', async () => {
  const { send, active } = await start('arjun', { step: 'contractSigned' });
  await send('addressInformation', { userDetails: { country: 'Malaysia', taxInformation: null } });
  expect(await active()).toBe('taxResidency');
});

test('recommendations take the place of a portfolio that was chosen on the way', async () => {
  const { WEALTH } = ProductEnum;
  const variant = OnboardingFlowTypeVariants.DEFAULT;
  const road = { step: 'taxResidency', product: WEALTH, variant } as const;
  const { backend, send, active } = await start('arjun', road);
  const turnTo = async (portfolioSelectionFlowType: string) =>
    send('flowSelection', { portfolioSelectionFlowType }, WEALTH);
  expect(backend.customer('arjun').pendingPortfolio).toBeDefined();
  await turnTo('PORTFOLIO_AI');
  expect(backend.customer('arjun').pendingPortfolio).toBeUndefined();
  await turnTo('DIY');
  expect(await active(WEALTH)).toBe('choosePortfolio');
});

test('who deletes the portfolio that the cash onboarding has opened chooses again', async () => {
  const { CASH } = ProductEnum;
  const { backend, app, active } = await start('daniel', { step: 'transferFunds', product: CASH });
  const opened = () => backend.possessions('daniel').portfolios;
  const path = { portfolioId: String(opened()[0]?.id) };
  await app('PORTFOLIO_URL', { hidden: true }, { method: 'PATCH', path });
  expect(await active(CASH)).toBe('choosePortfolio');
  await app('ACCOUNTINFOURL', { plovaExtensionPendingPortfolio: { type: 'PLOVA' } });
  expect(await active(CASH)).toBe('transferFunds');
  expect(opened()).toHaveLength(1);
});

test('files go to the address that was given for them', async () => {
  const { backend, app } = await start();
  const ask = async (fileName: string) => app('DOCUMENT_UPLOAD', { fileName, fileSize: 3 });
  expect((await ask('page.html')).status).toBe(400);
  const { body } = await ask('passport.jpg');
  const content = new Uint8Array([1, 0, 255]);
  await backend.fetch(new Request(body.put, { method: 'PUT', body: content }));
  const file = await backend.fetch(new Request(body.get));
  expect(file.headers.get('content-type')).toBe('image/jpeg');
  expect(new Uint8Array(await file.arrayBuffer())).toEqual(content);
});

test.each([
  ['tan', 'employmentInformation'],
  ['lena', 'documentUpload'],
  ['jason', 'identityVerification'],
  ['liam', 'identityInformation'],
])('%s goes on at %s', async (id, step) => {
  expect(await (await start(id)).active()).toBe(step);
});

test.each([
  ['tan', 'cpfInformation', {}],
  ['tan', 'getStarted', {}],
  ['lena', 'contractSigned', {}],
  ['jason', 'addressInformation', {}],
  ['arjun', 'portfolioAIResults', { product: ProductEnum.WEALTH, selection: 'PORTFOLIO_AI' }],
  ['arjun', 'transferFunds', { product: ProductEnum.CASH }],
  ['victor', 'investmentKnowledgeForAt', { product: ProductEnum.ACTIVE_TRADING }],
] as const)('%s can be put at %s', async (id, step, road: Omit<Position, 'step'>) => {
  const { active } = await start(id, { step, ...road });
  expect(await active(road.product)).toBe(step);
});

test('nobody can be put at a step that their flow lacks', () => {
  expect(() => createBackend().putAtStep('liam', { step: 'ckaTest' })).toThrow(/no step "ckaTest"/);
});

const file = (name: string, deleted = false) => ({ name, url: name, size: '1 MB', deleted });

describe('documents', () => {
  test('each proof that was put off is asked for after the contract until it is there', async () => {
    const { send, info } = await start('arjun', { step: 'identityInformation' });
    const state = async () => {
      const { postKycFlowStatus, documentStatus } = (await info()).info;
      return [postKycFlowStatus.showUploadDocuments, documentStatus.residencyProofUploaded];
    };
    await send('identityInformation', { documents: {}, identityDocumentsReceived: false });
    await send('addressInformation', { documents: {}, residentialDocumentsReceived: false });
    expect(await state()).toEqual([false, false]);
    await send('taxResidency');
    await send('contractSigned');
    expect(await state()).toEqual([true, false]);
    await send('identityInformation', {
      documents: { identity: [file('id')] },
      identityDocumentsReceived: true,
    });
    expect(await state()).toEqual([true, false]);
    await send('addressInformation', {
      documents: { residential: [file('bill')] },
      residentialDocumentsReceived: true,
    });
    expect(await state()).toEqual([false, true]);
  });

  test('a signed contract closes the earlier steps to all but an upload', async () => {
    const { backend, send, info } = await start('jason');
    backend.situation('proof of residence to upload again', 'jason');
    expect((await send('addressInformation', { userDetails: { city: 'Central' } })).status).toBe(
      400,
    );
    await send('documentUpload', { documents: { residential: [file('old')] } });
    const residential = [file('old', true), file('new')];
    const { body } = await send('documentUpload', { documents: { residential } });
    expect(body.documents).toEqual({ identity: [], residential, nric: [] });
    expect((await info()).info.documentStatus.postKycDocStatus).toEqual({
      residencyProofReUploadRequired: false,
    });
  });

  test('the step for both is put off by sending none', async () => {
    const { send, info, active } = await start('lena');
    await send('documentUpload', { documents: {} });
    expect(await active()).not.toBe('documentUpload');
    expect((await info()).info.documentStatus.residencyProofUploaded).toBe(false);
  });
});

describe('the account review', () => {
  const { ACTIVE_TRADING } = ProductEnum;
  const first = (answer: boolean) => ({
    investmentKnowledgeCar: { isCarFirstScreeningPassed: answer },
  });
  const second = (answer: boolean) => ({
    ...first(false),
    investmentKnowledgeForAt: { isCarSecondScreeningPassed: answer },
  });

  test.each([
    ['a yes on the first page', [first(true)], true, false],
    ['a no on the first page', [first(false)], false, true],
    ['a yes on the second page', [first(false), second(true)], true, false],
    ['a no on both', [first(false), second(false)], false, false],
    ['a yes that is taken back', [first(true), first(false)], false, false],
    ['the first page again after a yes on the second', [second(true), first(false)], false, false],
  ])('%s', async (_name, answers, isPassed, waitsForSecondPage) => {
    const { send, info, active } = await start('siti', {
      step: 'investmentKnowledge',
      product: ACTIVE_TRADING,
    });
    for (const financialAssessment of answers)
      await send('investmentKnowledge', { financialAssessment }, ACTIVE_TRADING);
    expect((await info()).brokerageInfo.isCarPassed).toBe(isPassed);
    expect((await active(ACTIVE_TRADING)) === 'investmentKnowledgeForAt').toBe(waitsForSecondPage);
  });

  test('stays passed when the questions for income portfolios are answered', async () => {
    const { app, send, info } = await start('lena', { step: 'ckaTest' });
    await app('ACCOUNT_UPDATE_CAR_RESULTS', second(true));
    const investmentKnowledgeV2 = { isCkaFirstScreeningPassed: true };
    await send('ckaTest', { financialAssessment: { ...first(false), investmentKnowledgeV2 } });
    expect(await info()).toMatchObject({
      wealthInfo: { isCkaPassed: true },
      brokerageInfo: { isCarPassed: true },
    });
  });

  test('is no longer due after the tax declaration', async () => {
    const { backend, app, info } = await start('daniel');
    backend.situation('review due', 'daniel');
    await app('DASHBOARD_KYC_DETAILS', { userDetails: {} });
    expect((await info()).info.showAssessment).toBe(true);
    await app('DASHBOARD_KYC_DETAILS', { wBenVersion: 8, contractualInfoSigned: true });
    expect((await info()).info.showAssessment).toBe(false);
  });
});

test('a step is ended by the key that it has on the recommender’s road too', async () => {
  const step = 'additionalEmploymentInformation';
  const { send, active } = await start('daniel', { step, product: ProductEnum.WEALTH });
  await send('additionalEmploymentInformationForRecommender', {}, 'WEALTH');
  expect(await active('WEALTH')).toBe('investmentObjective');
});

test('a new goal keeps the amount, and the text for "Other" goes with that source', async () => {
  const { app } = await start('victor');
  await app('DASHBOARD_KYC_DETAILS', {
    userDetails: { sourceOfWealth: ['Other'], otherSourceOfWealth: 'Lottery' },
  });
  const { body } = await app('DASHBOARD_KYC_DETAILS', {
    userDetails: { sourceOfWealth: ['Business'] },
    financialAssessment: { investmentObjective: { goal: 'HOME' } },
  });
  expect(body.financialAssessment.investmentObjective).toEqual({
    goal: 'HOME',
    targetAmount: 500_000,
  });
  expect(body.userDetails).not.toHaveProperty('otherSourceOfWealth');
});

test('the options application is taken in order and keeps both halves of its answers', async () => {
  const { backend, send } = await start('daniel');
  backend.situation('options not applied for', 'daniel');
  expect((await send('optionsSignContract')).body.message).toMatch(/^Previous step/);
  await send('optionsAssessment');
  await send('optionsInvestmentInfo', { optionsInvestmentDetails: { maritalStatus: 'SINGLE' } });
  await send('optionsRiskTolerance', { optionsInvestmentDetails: { riskTolerance: 'MODERATE' } });
  await send('optionsSignContract', { legalName: 'Daniel' });
  expect(backend.customer('daniel')).toMatchObject({
    mayTradeOptions: true,
    legalName: 'Daniel',
    optionsInvestmentDetails: { maritalStatus: 'SINGLE', riskTolerance: 'MODERATE' },
  });
});

const proving = (...files: object[]) => ({ reason: 'ANNUAL_INCOME', documents: { income: files } });

test.each([
  ['grace', { optedIn: true }, 'APPROVED'],
  ['siti', { optedIn: true }, undefined],
  ['siti', proving(), undefined],
  ['siti', proving(file('payslip.pdf')), 'APPROVED'],
  ['siti', proving(file('unreadable.pdf')), 'REJECTED'],
  ['chloe', proving(file('payslip.pdf')), undefined],
])('%s applies as an accredited investor with %j: %s', async (id, request, verdict) => {
  const { backend, app } = await start(id);
  expect((await app('ACCREDITED_INVESTOR_REQUEST', request)).status).toBe(verdict ? 200 : 400);
  backend.clock.advance('1 minute');
  expect(backend.customer(id).accreditation).toBe(verdict);
});

test.each([
  ['input=queen', ['place-2', 'place-5']],
  ['components=country:au&input=queen', ['place-5']],
])('the address search for %s', async (search, ids) => {
  const { app } = await start('liam');
  const { body } = await app('PLACES_API', undefined, {
    query: { url: `https://places.example/?${search}` },
  });
  expect(body.predictions.map(({ place_id }: { place_id: string }) => place_id)).toEqual(ids);
});
