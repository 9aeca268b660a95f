import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { US_ENTRY } from '@/constants/usPerson';
import type { AccountInfoAnswer, TaxEntry } from '@/store/user/records';
import { createBackend } from '@backend/index';
import { writeDocument } from '@backend/pages/document';
import { logIn, uploadFile } from '@backend/testing';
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
  const upload = async (name: string) => uploadFile(backend, app, name);
  return { backend, app, send, active, info, upload };
}

const who = { name: 'Arjun Menon', date: '07', month: 'Mar', year: '1990' };
const papers = { identityNumber: 'S7654321F', citizenship: 'Singapore' };
const taxed = { taxInformation: [{ taxResidenceCountry: 'Singapore', tin: 'S7654321F' }] };
const signed = { contractualInfoSigned: true };
const wealthy = { netLiquidAsset: 'IS_BETWEEN_100001_TO_250000' };

/** Everything that all products ask for. */
async function introduce({ backend, app, send, upload }: Awaited<ReturnType<typeof start>>) {
  await send('getStarted', { detailsOption: 'manual' });
  await send('basicInformation', { userDetails: { ...who, ...papers } });
  const phone = '+65-81112222';
  await app('KYCVERIFYMOBILE', { phone });
  await app('KYCVERIFYOTP', { phone, otp: backend.outbox().at(-1)?.code });
  await send('employmentInformation', { userDetails: { employmentStatus: 'Retired' } });
  await send('identityInformation', { documents: {}, identityDocumentsReceived: false });
  await send('addressInformation', {
    userDetails: { city: 'Singapore', street: '1 Raffles Place' },
    documents: { residential: [await upload('bill.pdf')] },
  });
  await send('taxResidency', { userDetails: taxed });
  return send('contractSigned', signed);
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

  expect(await active('WEALTH')).toBe('flowSelection');
  const pendingPortfolio = { type: 'INCOME_PRESERVE', theme: null, isThemePortfolio: false };
  await app('ACCOUNTINFOURL', { pendingPortfolio }, { method: 'PATCH' });
  const wealth = async (step: string, sections?: object) => send(step, sections, 'WEALTH');
  await wealth('additionalEmploymentInformation', { userDetails: wealthy });
  await wealth('investmentObjective', {
    financialAssessment: { riskPreference: null, investmentObjective: { goal: 'HOME' } },
  });
  await wealth('regulatoryInformation', { financialAssessment: { regulatoryInformation: {} } });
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
  ['check letter', { uinfin: 's7654321g' }, 63005],
  ['number of digits', { identityNumber: 'S765432F' }, 63005],
  ['letter of a newer pass', { identityNumber: 'M1234567X' }, 63005],
  ['Medicare number', { medicareInformation: { medicareNumber: '2123456711' } }, 63005],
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

test.each([
  ['arjun', undefined],
  ['arjun', ProductEnum.WEALTH],
  ['jason', undefined],
  ['liam', undefined],
])(
  'what %s has signed stays as it is when an older phone goes on, towards %s',
  async (id, product) => {
    const { backend, send, upload } = await start(id, { step: 'contractSigned' });
    const signature = { ...signed, wBenVersion: 8, legalName: 'Ada Wong' };
    expect((await send('contractSigned', signature)).status).toBe(200);
    const before = structuredClone(backend.customer(id));
    const answers = [
      await send(
        'employmentInformation',
        { userDetails: { employmentStatus: 'Retired' } },
        product,
      ),
      await send('taxResidency', { userDetails: taxed }, product),
      await send('contractSigned', { ...signature, wBenVersion: 9 }, product),
    ];
    const { details, wBenVersion } = backend.customer(id);
    expect({ details, wBenVersion }).toEqual({
      details: before.details,
      wBenVersion: before.wBenVersion,
    });
    for (const { body } of answers) expect(body.message).toMatch(/after the contract is signed/);

    // Its answer may have got lost.
    expect((await send('contractSigned', signature, product)).status).toBe(200);
    const documents = { residential: [await upload('bill.pdf')] };
    expect((await send('addressInformation', { documents }, product)).status).toBe(200);
  },
);

test.each<[string, OnboardingFlowTypeVariants, object]>([
  ['siti', OnboardingFlowTypeVariants.UNIFIED, { citizenship: 'Russia' }],
  ['siti', OnboardingFlowTypeVariants.UNIFIED, { country: 'Japan' }],
  // Halfway through managed portfolios, which take both.
  ['tan', OnboardingFlowTypeVariants.DEFAULT, { citizenship: 'Venezuela' }],
])('the brokerage doesn’t open for %s (%s) with %j', async (id, variant, details) => {
  const product = ProductEnum.ACTIVE_TRADING;
  const { backend, app, send } = await start(id, { step: 'contractSigned', product, variant });
  Object.assign(backend.customer(id).details, details);
  const refused = { status: 400, body: { message: expect.stringMatching(/^We can’t open a bro/) } };
  const signed = { contractualInfoSigned: true };
  expect(await app('ENABLE_EXTENSION_FLOW', { serviceType: product })).toMatchObject(refused);
  expect(await send('contractSigned', signed, product)).toMatchObject(refused);
  await app('CREATE_PORTFOLIO', {});
  expect(backend.customer(id).brokeragePortfolioId).toBeUndefined();
  // The app names the product that was looked at last.
  const documents = { identity: [await uploadFile(backend, app, 'id.jpg')] };
  expect(await send('identityInformation', { documents }, product)).toMatchObject({ status: 200 });
});

describe('who somebody is', () => {
  const SIGNED = /after the contract is signed/;
  const SINGPASS = /Singpass/;
  const TAKEN = /already an account with this identity number/;

  const bySingpass = { step: 'basicInformation', source: 'myInfo' } as const;
  const byHand = { step: 'basicInformation' } as const;
  const atTheEnd = { step: 'contractSigned' } as const;

  test.each<[string, string, object, RegExp, Position | undefined]>([
    ['another name after the contract', 'mei', { firstName: 'Ada' }, SIGNED, undefined],
    [
      'another number after the contract',
      'mei',
      { identityNumber: 'S7654321F' },
      SIGNED,
      undefined,
    ],
    ['a second number after the contract', 'mei', { uinfin: 'S7654321F' }, SIGNED, undefined],
    ['another birthday after the contract', 'daniel', { year: '1980' }, SIGNED, undefined],
    ['no name after the contract', 'mei', { name: '' }, SIGNED, undefined],
    ['another birthday than the register’s', 'arjun', { year: '1950' }, SINGPASS, bySingpass],
    ['another address than the register’s', 'arjun', { street: '1 Quay' }, SINGPASS, bySingpass],
    ['another name than the register’s', 'arjun', { lastName: 'Else' }, SINGPASS, bySingpass],
    ['the number of a customer', 'arjun', { identityNumber: 's8812345z' }, TAKEN, byHand],
    ['the birthday of a child', 'arjun', { ...who, year: '2008' }, /at least 18/, byHand],
    ['no birthday that there is', 'arjun', { ...who, month: 'Soon' }, /check/, byHand],
  ])('%s is refused, whatever sends it', async (_name, id, userDetails, message, position) => {
    const { backend, app, send } = await start(id, position);
    const before = structuredClone(backend.customer(id).details);
    const answers = [
      await app('DASHBOARD_KYC_DETAILS', { userDetails }),
      await app('ACCOUNT_KYC_DETAILS', { userDetails }),
      await send('getStarted', { userDetails }),
    ];
    for (const { status, body } of answers) {
      expect(status).toBe(400);
      expect(body.message).toMatch(message);
    }
    expect(backend.customer(id).details).toEqual(before);
  });

  test('can be corrected when the check of the papers asks for it', async () => {
    const { backend, app } = await start('mei');
    backend.situation('documents to edit', 'mei');
    const userDetails = { name: 'Mei Lin Lim', identityNumber: 'S8812346H' };
    expect((await app('DASHBOARD_KYC_DETAILS', { userDetails })).status).toBe(200);
    expect(backend.customer('mei').details).toMatchObject(userDetails);
  });

  test('stays what it was when a document is only to be shown again', async () => {
    const { backend, app, upload } = await start('mei');
    backend.situation('documents to upload again', 'mei');
    const { residentialStatus, identityNumber } = backend.customer('mei').details;
    const show = async (userDetails: object) =>
      app('DASHBOARD_KYC_DETAILS', {
        userDetails,
        documents: { identity: [await upload('id.jpg')] },
      });
    expect((await show({ identityNumber: 'S8812346H' })).body.message).toMatch(SIGNED);
    expect((await show({ residentialStatus: 'fro' })).body.message).toMatch(SIGNED);
    expect((await show({ residentialStatus, identityNumber })).status).toBe(200);
  });

  test('follows a new passport, whose number may look like that of a card', async () => {
    const { backend, app, upload } = await start('chloe');
    const { details } = backend.customer('chloe');
    Object.assign(details, { residentialStatus: 'fr', identityNumber: 'C1234567' });
    backend.situation('documents to upload again', 'chloe');
    const userDetails = { identityNumber: 'F1234567A', passportExpiryDate: '2034-01-31' };
    const documents = { identity: [await upload('passport.jpg')] };
    expect((await app('DASHBOARD_KYC_DETAILS', { userDetails, documents })).status).toBe(200);
    expect(details).toMatchObject(userDetails);
  });

  test('isn’t told by the register before it was asked, nor by a file that nobody has sent', async () => {
    const { app, send, active, upload } = await start('arjun', { step: 'identityInformation' });
    expect((await send('getStarted', { detailsOption: 'myInfo' })).body.message).toMatch(SINGPASS);

    const { body: place } = await app('DOCUMENT_UPLOAD', { fileName: 'id.jpg', fileSize: 3 });
    const real = await upload('id.jpg');
    const other = await start('lena');
    const urls = ['https://elsewhere.example/id.jpg', place.get];
    for (const url of urls)
      expect(
        (await send('identityInformation', { documents: { identity: [{ ...real, url }] } })).status,
      ).toBe(400);
    expect((await other.send('documentUpload', { documents: { identity: [real] } })).status).toBe(
      400,
    );
    expect(await active()).toBe('identityInformation');
    await send('identityInformation', { documents: { identity: [real] } });
    expect(await active()).toBe('addressInformation');
  });

  test('with a slip that nobody has noticed, is corrected before the contract is signed', async () => {
    const { backend, send } = await start('arjun', atTheEnd);
    const { details } = backend.customer('arjun');
    Object.assign(details, { identityNumber: 'M1234567X', uinfin: 'M1234567X' });
    const [entry] = taxed.taxInformation;
    details.taxInformation = [{ ...entry, tin: 'M1234567X' }] as TaxEntry[];
    expect((await send('contractSigned', signed)).body.message).toMatch(/in your personal details/);
    const userDetails = { ...details, identityNumber: 'M1234567K', uinfin: 'M1234567K' };
    expect((await send('basicInformation', { userDetails })).status).toBe(200);
    expect((await send('contractSigned', signed)).status).toBe(200);
  });

  test('with an old slip under the contract, can still be told what is new', async () => {
    const { backend, app } = await start('mei');
    const { details } = backend.customer('mei');
    const old = { residentialStatus: 'fr', identityNumber: 'M1234567X' } as const;
    Object.assign(details, old);
    const userDetails = { ...old, passExpiryDate: '2034-01-31' };
    expect((await app('DASHBOARD_KYC_DETAILS', { userDetails })).status).toBe(200);
    expect(details).toMatchObject(userDetails);
  });

  test('a number that two customers name belongs to the first who signs', async () => {
    const { backend, app, send, active } = await start('arjun', atTheEnd);
    backend.putAtStep('tan', { step: 'contractSigned', product: ProductEnum.WEALTH });
    const { details } = backend.customer('tan');
    details.identityNumber = 'S7654321F';
    expect((await app('ACCOUNT_KYC_DETAILS', { userDetails: papers })).status).toBe(200);
    const tan = await logIn(backend, 'tan');
    const signature = { ...signed, currentStep: 'contractSigned', serviceType: 'WEALTH' };
    expect((await tan('ACCOUNT_KYC_DETAILS', signature)).status).toBe(200);
    expect((await send('contractSigned', signed)).body.message).toMatch(TAKEN);
    expect(await active()).toBe('contractSigned');
  });
});

test.each<[string, Position]>([
  ['arjun', { step: 'basicInformation' }],
  ['arjun', { step: 'employmentInformation' }],
  ['arjun', { step: 'identityInformation' }],
  ['arjun', { step: 'addressInformation' }],
  ['arjun', { step: 'taxResidency' }],
  ['arjun', { step: 'contractSigned' }],
  ['arjun', { step: 'choosePortfolio', product: ProductEnum.WEALTH }],
  ['arjun', { step: 'regulatoryInformation', product: ProductEnum.WEALTH }],
  ['jason', { step: 'identityVerification' }],
  ['liam', { step: 'identityInformation' }],
  ['liam', { step: 'addressInformation' }],
])('%s can’t end a step without its answers: %j', async (id, position) => {
  const { send, active } = await start(id, position);
  const { status, body } = await send(position.step, {}, position.product);
  expect([status, body.message]).toEqual([400, expect.stringMatching(/missing/)]);
  expect(await active(position.product)).toBe(position.step);
});

test.each([
  ['typed details', 'identityInformation', { detailsOption: 'manual', userDetails: who }],
  ['another tax residency', 'taxResidency', { userDetails: { taxInformation: null } }],
])('nobody signs with %s what takes a step before', async (_name, step, sections) => {
  const { send, active } = await start('arjun', { step: 'contractSigned', source: 'myInfo' });
  expect((await send('contractSigned', { ...signed, ...sections })).status).toBe(400);
  expect(await active()).toBe(step);
});

test.each([
  ['arjun', 'addressInformation', { taxInformation: null }],
  ['arjun', 'basicInformation', {}],
  ['jason', 'addressInformation', {}],
])('%s’s address abroad, sent with %s, brings the tax step up again', async (id, step, more) => {
  const { send, active } = await start(id, { step: 'contractSigned' });
  await send(step, {
    userDetails: { country: 'Malaysia', ...more },
    residentialDocumentsReceived: false,
  });
  expect(await active()).toBe('taxResidency');
});

test.each([
  ['employmentInformation', { employmentStatus: 'Retired' }, {}],
  ['taxResidency', taxed, {}],
  ['contractSigned', {}, {}],
  ['investmentObjective', {}, { investmentObjective: { goal: 'WEALTH' } }],
  ['riskPreference', {}, { riskPreference: 'MEDIUM' }],
  ['ckaTest', {}, { investmentKnowledgeV2: { isCkaFirstScreeningPassed: true } }],
])('%s undoes nothing that was told elsewhere', async (step, asked, answers) => {
  const product = step === 'investmentObjective' ? ProductEnum.WEALTH : undefined;
  const next = product ? 'investmentObjective' : 'contractSigned';
  const { backend, send } = await start('arjun', { step: next, product, source: 'myInfo' });
  const customer = backend.customer('arjun');
  customer.assessment.riskPreference = 'LOW';
  const { details, assessment } = structuredClone(customer);
  // As the phone held them before Singpass, or another phone, told them.
  const older = { ...details, ...who, street: '1 Quay', identityNumber: 'S1234567D', ...taxed };
  const sections = {
    ...signed,
    userDetails: { ...older, ...asked },
    financialAssessment: { riskPreference: 'VERY_HIGH', ...answers },
  };
  expect(await send(step, sections, product)).toMatchObject({ status: 200 });
  expect(customer.details).toMatchObject({ ...details, ...asked });
  expect(customer.assessment).toMatchObject({ ...assessment, ...answers });
});

const japan = { taxResidenceCountry: 'Japan', tin: '123456789012' };
const american = { taxResidenceCountry: 'US', taxResidenceCountryAvailablity: 'yes', tin: '1234' };
const [home] = taxed.taxInformation;
const other = { identityNumber: 'S 8812346 H' };
const renumbered = { ...home, tin: 'S8812346H' };

test.each([
  // The phone that signs hasn't heard of it, and declares the opposite.
  ['contractSigned', papers, american, US_ENTRY, home],
  ['identityInformation', papers, japan, renumbered, renumbered],
  // Singpass has told the number already.
  ['basicInformation', other, japan, renumbered, renumbered],
])('%s undoes no tax residency of another phone', async (step, known, told, sent, kept) => {
  const { backend, send } = await start('arjun', { step: 'contractSigned' });
  const { details } = backend.customer('arjun');
  Object.assign(details, known, { taxInformation: [home, told] });
  const userDetails = { ...other, taxInformation: [sent] };
  const sections = { ...signed, identityDocumentsReceived: false, userDetails };
  expect(await send(step, sections)).toMatchObject({ status: 200 });
  expect(details.taxInformation).toEqual([kept, told]);
});

test('who sends a proof of address later is still no US tax resident', async () => {
  const { backend, app, upload } = await start('mei');
  const declared = () => backend.customer('mei').details.taxInformation;
  const [usEntry] = declared() ?? [];
  await app('DASHBOARD_KYC_DETAILS', {
    currentStep: 'addressInformation',
    userDetails: { taxInformation: null },
    documents: { residential: [await upload('bill.pdf')] },
  });
  expect(declared()).toEqual([usEntry]);
  const [singapore] = taxed.taxInformation;
  await app('TAX_INFO_UPDATE', [singapore]);
  expect(declared()).toEqual([usEntry, singapore]);
});

test.each([
  [/proof of address/, { taxInformation: null }],
  [/moved/, { taxInformation: null, country: 'Malaysia' }],
])('the home says why the tax residencies are asked for again: %s', async (reason, userDetails) => {
  const { app, upload } = await start('mei');
  const asked = async () =>
    ((await app('ACCOUNTINFOURL')).body as AccountInfoAnswer).nudges?.find(({ nudgeTitle }) =>
      nudgeTitle.includes('tax information'),
    );
  await app('DASHBOARD_KYC_DETAILS', {
    currentStep: 'addressInformation',
    userDetails,
    documents: { residential: [await upload('bill.pdf')] },
  });
  expect((await asked())?.nudgeSubTitle).toMatch(reason);
  await app('TAX_INFO_UPDATE', taxed.taxInformation);
  expect(await asked()).toBeUndefined();
});

test('a number that was verified on the way to one product isn’t asked for on the way to another', async () => {
  const { ACTIVE_TRADING, WEALTH } = ProductEnum;
  const { backend, app, send, active } = await start('lena', {
    step: 'mobileVerification',
    product: ACTIVE_TRADING,
  });
  expect(await active(ACTIVE_TRADING)).toBe('mobileVerification');
  const phone = '+65-81112222';
  await app('KYCVERIFYMOBILE', { phone });
  await app('KYCVERIFYOTP', { phone, otp: backend.outbox().at(-1)?.code });
  backend.putAtStep('lena', { step: 'basicInformation', product: WEALTH });
  await send('basicInformation', {}, WEALTH);
  expect(await active(WEALTH)).toBe('employmentInformation');
});

const pass = { residentialStatus: 'fr', citizenship: 'India', identityNumber: 'M1234567K' };
const { ACTIVE_TRADING: BROKERAGE } = ProductEnum;

test.each<[string, object, ProductEnum | undefined]>([
  ['arjun', { ...pass, passExpiryDate: '2026-05-01' }, undefined],
  // Who has signed for another product before
  ['arjun', { ...pass, passExpiryDate: '2026-05-01' }, BROKERAGE],
  ['jason', { ...pass, identityNumber: 'Z1234567', passportExpiryDate: '2026-05-01' }, undefined],
  [
    'liam',
    { idType: 'MEDICARE', medicareInformation: { medicareExpiryDate: '2026-04' } },
    undefined,
  ],
])('%s can’t sign with a document that has expired since', async (id, details, product) => {
  const { backend, send } = await start(id, { step: 'contractSigned', product });
  Object.assign(backend.customer(id).details, details);
  const sign = () => send('contractSigned', signed, product);
  backend.clock.advance('120 days');
  expect((await sign()).body.message).toMatch(/has expired/);
  const next = '2030-04-30';
  Object.assign(backend.customer(id).details, {
    passExpiryDate: next,
    passportExpiryDate: next,
    medicareInformation: { medicareExpiryDate: '2030-04' },
  });
  expect((await sign()).status).toBe(200);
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

describe('a passed suitability check', () => {
  const short = { investmentTimeHorizon: 'LESS_THAN_ONE' };
  const shortInHongKong = { investmentObjective: { targetPeriod: 'LESS_THAN_THREE' } };
  const choosing = (type: string, theme?: string) => ({ pendingPortfolio: { type, theme } });

  test.each([
    ['another type', 'arjun', choosing(T.CORE_GROWTH), {}],
    ['another theme', 'arjun', choosing(T.CUSTOM_USD, T.THEME_CHINA_GROWTH), {}],
    ['another type', 'jason', choosing(T.CORE_GROWTH_HK), {}],
    ['a shorter time', 'arjun', {}, short],
    ['a shorter time', 'jason', {}, shortInHongKong],
    ['less appetite for risk', 'jason', {}, { riskPreference: 'LOW' }],
  ])('doesn’t hold for %s (%s)', async (_name, id, choice, financialAssessment) => {
    const product = id === 'arjun' ? ProductEnum.WEALTH : undefined;
    const variant = OnboardingFlowTypeVariants.DEFAULT;
    const road = { step: 'contractSigned', product, variant } as const;
    const { backend, app, send, active } = await start(id, road);
    const { pendingPortfolio, assessment } = structuredClone(backend.customer(id));
    await app('ACCOUNTINFOURL', { pendingPortfolio: { ...pendingPortfolio, theme: null } });
    await app('DASHBOARD_KYC_DETAILS', { financialAssessment: assessment });
    expect(await active(product)).toBe('contractSigned');

    await app('ACCOUNTINFOURL', choice);
    await app('DASHBOARD_KYC_DETAILS', { financialAssessment });
    expect(await active(product)).toBe('suitablePortfolioCreation');
    expect((await send('contractSigned', {}, product)).status).toBe(400);
  });

  test('is asked for in Hong Kong before another portfolio is opened behind the photos', async () => {
    const { backend, app, send, active } = await start('jason', { step: 'transferPlanSetup' });
    const opened = () => backend.possessions('jason').portfolios.map(({ type }) => type);
    await app('ACCOUNTINFOURL', choosing(T.CORE_GROWTH_HK));
    expect(opened()).toEqual([T.CORE_BALANCED_HK]);
    const passed = { isSuitabilityCheckStepCrossed: true };
    await send('suitablePortfolioCreation', passed);
    // The answer was lost.
    expect((await send('suitablePortfolioCreation', passed)).status).toBe(200);
    expect(opened()).toEqual([T.CORE_BALANCED_HK, T.CORE_GROWTH_HK]);
    expect(await active()).toBe('transferPlanSetup');
  });
});

test('a portfolio is confirmed for itself, not with the one that was chosen before', async () => {
  const product = ProductEnum.WEALTH;
  const road = { step: 'extensionCompletion', product, portfolio: T.SRS_INCOME_PRESERVE } as const;
  const { app, send, active } = await start('arjun', road);
  const choose = (type: string) => app('ACCOUNTINFOURL', { pendingPortfolio: { type } });
  await choose(T.SRS_INCOME_PRESERVE);
  expect(await active(product)).toBe('extensionCompletion');
  await choose(T.SRS_GLOBALE100);
  await send('suitablePortfolioCreation', { isSuitabilityCheckStepCrossed: true }, product);
  expect(await active(product)).toBe('rebalanceConsent');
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

test('another choice in the cash onboarding takes the place of the last, unless that has money', async () => {
  const { CASH } = ProductEnum;
  const { backend, app } = await start('daniel', { step: 'transferFunds', product: CASH });
  const opened = () => backend.possessions('daniel').portfolios.map(({ type }) => type);
  const choose = async (type: string) =>
    (await app('ACCOUNTINFOURL', { plovaExtensionPendingPortfolio: { type } })).status;
  const inOnboarding = () => backend.customer('daniel').pendingCashPortfolio?.id;
  const first = inOnboarding();
  // Made elsewhere.
  for (const type of [T.CASH, T.SRS_CASH]) await app('PORTFOLIO_URL', { type }, { method: 'POST' });
  expect(first).toBeDefined();
  expect(inOnboarding()).toBe(first);
  // The scheme has one of each.
  expect(await choose(T.SRS_CASH)).toBe(400);
  // It takes a knowledge assessment.
  expect(await choose(T.INCOME_ENHANCED)).toBe(400);
  expect(opened()).toEqual([T.CASH, T.CASH, T.SRS_CASH]);
  expect(await choose(T.PLOVA_USD)).toBe(200);
  expect(opened()).toEqual([T.CASH, T.SRS_CASH, T.PLOVA_USD]);

  const path = { portfolioId: String(inOnboarding()) };
  const deposit = { amount: 1000, currency: 'USD', transferType: 'PAYNOW' };
  await app('CONFIRM_DEPOSIT', deposit, { path });
  backend.clock.advance('2 minutes');
  expect(await choose(T.CASH)).toBe(200);
  expect(opened()).toEqual([T.CASH, T.SRS_CASH, T.PLOVA_USD, T.CASH]);
});

describe('a file', () => {
  const bytes = (text: string) => Uint8Array.from(Buffer.from(text, 'latin1'));

  async function send(name: string, content: Uint8Array<ArrayBuffer>) {
    const { backend, app } = await start();
    const { body } = await app('DOCUMENT_UPLOAD', { fileName: name, fileSize: content.length });
    const { status } = await backend.fetch(new Request(body.put, { method: 'PUT', body: content }));
    return { status, file: await backend.fetch(new Request(body.get)) };
  }

  test('has the name of a picture or a PDF', async () => {
    const { app } = await start();
    const ask = { fileName: 'page.html', fileSize: 3 };
    expect((await app('DOCUMENT_UPLOAD', ask)).status).toBe(400);
  });

  test.each([
    ['photo.jpg', '\xFF\xD8\xFF\xE0 a photo \xFF\xD9', 'image/jpeg'],
    ['photo.heic', '\0\0\0\x18ftypheic\0\0 mdat a photo', 'image/heic'],
    ['photo.heif', '\0\0\0\x18ftypmif1\0\0 mdat a photo', 'image/heic'],
    ['saved.webp', 'RIFF\x10\0\0\0WEBPVP8 a picture', 'image/webp'],
    ['saved.jfif', '\xFF\xD8\xFF\xE0 a photo \xFF\xD9', 'image/jpeg'],
    ['renamed.pdf', '\x89PNG\r\n\x1A\n a picture IEND', 'image/png'],
    ['bill.pdf', writeDocument('Bill'), 'application/pdf'],
  ])('called %s is what is in it', async (name, text, type) => {
    const content = bytes(text);
    const { status, file } = await send(name, content);
    expect([status, file.headers.get('content-type')]).toEqual([200, type]);
    expect(new Uint8Array(await file.arrayBuffer())).toEqual(content);
  });

  test.each([
    ['nothing', ''],
    ['the first bytes of a PDF', '%PDF-1.4'],
    ['a photo that broke off', '\xFF\xD8\xFF\xE0 a pho'],
    ['a page', '<script>alert(1)</script> startxref'],
  ])('with %s in it is refused', async (_what, text) => {
    const { status, file } = await send('front.pdf', bytes(text));
    expect([status, file.status]).toEqual([415, 404]);
  });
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

describe('documents', () => {
  test('each proof that was put off is asked for after the contract until it is there', async () => {
    const { send, info, upload } = await start('arjun', { step: 'identityInformation' });
    const state = async () => {
      const { postKycFlowStatus, documentStatus } = (await info()).info;
      return [postKycFlowStatus.showUploadDocuments, documentStatus.residencyProofUploaded];
    };
    await send('identityInformation', { documents: {}, identityDocumentsReceived: false });
    await send('addressInformation', { documents: {}, residentialDocumentsReceived: false });
    expect(await state()).toEqual([false, false]);
    await send('taxResidency', { userDetails: taxed });
    await send('contractSigned', signed);
    expect(await state()).toEqual([true, false]);
    await send('identityInformation', {
      documents: { identity: [await upload('id.jpg')] },
      identityDocumentsReceived: true,
    });
    expect(await state()).toEqual([true, false]);
    await send('addressInformation', {
      documents: { residential: [await upload('bill.pdf')] },
      residentialDocumentsReceived: true,
    });
    expect(await state()).toEqual([false, true]);
  });

  test.each([
    [{ userDetails: { residentialStatus: 'citizen', confirmResidentialAddress: true } }, false],
    [{ userDetails: { residentialStatus: 'fr', confirmResidentialAddress: true } }, true],
  ])(
    'a proof that was put off and isn’t needed any more isn’t asked for: %j',
    async (answer, isOwed) => {
      const { send, info, upload } = await start('arjun', { step: 'identityInformation' });
      await send('identityInformation', { documents: { identity: [await upload('id.jpg')] } });
      await send('addressInformation', { documents: {}, residentialDocumentsReceived: false });
      await send('basicInformation', answer);
      await send('identityInformation', { documents: { identity: [await upload('new.jpg')] } });
      await send('taxResidency', { userDetails: taxed });
      expect(await send('contractSigned', signed)).toMatchObject({ status: 200 });
      expect((await info()).info.postKycFlowStatus.showUploadDocuments).toBe(isOwed);
    },
  );

  test('photos that were put off aren’t replaced by a proof of residence', async () => {
    const { send, info, upload } = await start('jason', { step: 'identityVerification' });
    await send('identityVerification', { identityDocumentsReceived: false });
    await send('documentUpload', { documents: { residential: [await upload('bill.pdf')] } });
    expect((await info()).info.postKycFlowStatus.showUploadDocuments).toBe(true);
  });

  test('a proof that is taken back is missing again', async () => {
    const { app, send, info, upload } = await start('arjun', { step: 'identityInformation' });
    const file = await upload('id.jpg');
    const takenBack = { documents: { identity: [{ ...file, deleted: true }] } };
    await app('ACCOUNT_KYC_DETAILS', takenBack);
    expect((await send('identityInformation')).status).toBe(400);
    await send('identityInformation', { documents: { identity: [file] } });
    await send('addressInformation', { documents: { residential: [await upload('bill.pdf')] } });
    await send('taxResidency', { userDetails: taxed });
    await send('contractSigned', { ...signed, ...takenBack });
    expect((await info()).info.postKycFlowStatus.showUploadDocuments).toBe(true);
  });

  test.each([
    ['another kind of document', { residentialStatus: 'fr' }, 'identityInformation'],
    ['another address', { street: '9 Holland Hill' }, 'addressInformation'],
    ['the same written otherwise', { residentialStatus: 'pr', unit: '08 12' }, 'taxResidency'],
  ])('%s asks for what shows it: %j', async (_name, userDetails, next) => {
    const { send, active, upload } = await start('arjun', { step: 'identityInformation' });
    const identity = [await upload('id.jpg')];
    const residential = [await upload('bill.pdf')];
    await send('identityInformation', { documents: { identity } });
    const address = { street: '1 Raffles Place', unit: '#08-12' };
    await send('addressInformation', { userDetails: address, documents: { residential } });
    expect(await active()).toBe('taxResidency');
    await send('basicInformation', { userDetails });
    expect(await active()).toBe(next);
  });

  test('a signed contract closes the earlier steps to all but an upload', async () => {
    const { backend, send, info, upload } = await start('jason');
    backend.situation('proof of residence to upload again', 'jason');
    expect((await send('addressInformation', { userDetails: { city: 'Central' } })).status).toBe(
      400,
    );
    const old = await upload('old.pdf');
    await send('documentUpload', { documents: { residential: [old] } });
    const residential = [{ ...old, deleted: true }, await upload('new.pdf')];
    const { body } = await send('documentUpload', { documents: { residential } });
    expect(body.documents).toEqual({ identity: [], residential, nric: [] });
    expect((await info()).info.documentStatus.postKycDocStatus).toEqual({
      residencyProofReUploadRequired: false,
    });
  });

  test.each([
    ['stands on the identity card', 'citizen', true],
    ['doesn’t stand on a pass', 'fr', false],
  ])('the step for both is put off by sending none; an address that %s', async (_, ...facts) => {
    const { backend, send, info, active } = await start('lena');
    const [residentialStatus, isProved] = facts;
    Object.assign(backend.customer('lena').details, {
      residentialStatus,
      confirmResidentialAddress: true,
    });
    await send('documentUpload', { documents: {} });
    expect(await active()).not.toBe('documentUpload');
    backend.putAtStep('lena', { step: 'contractSigned' });
    expect((await send('contractSigned', signed)).status).toBe(200);
    const { documentStatus, postKycFlowStatus } = (await info()).info;
    expect(documentStatus.residencyProofUploaded).toBe(isProved);
    expect(postKycFlowStatus.showUploadDocuments).toBe(true);
  });

  test('"later" asks for no more than before, also until the first transfer opens the account', async () => {
    const { backend, send, info } = await start('liam', { step: 'transferFunds' });
    backend.situation('proof of residence to upload again', 'liam');
    const { documentStatus, postKycFlowStatus } = (await info()).info;
    expect((await send('documentUpload', { documents: {} })).status).toBe(200);
    expect((await info()).info).toMatchObject({ documentStatus, postKycFlowStatus });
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

  test.each([
    ['by both answers', 'mei', [second(true), first(false)], 'isCarPassed'],
    [
      'on its second page',
      'mei',
      [second(true), { investmentKnowledgeCar: { isCarSecondScreeningPassed: false } }],
      'isCarPassed',
    ],
    [
      'in Hong Kong',
      'chloe',
      [{ investmentKnowledgeV2: { hasDegreeInFinance: false } }],
      'isCkaPassed',
    ],
  ] as const)('is failed %s when it is taken again outside', async (_name, id, taken, verdict) => {
    const { backend, app } = await start(id);
    backend.customer(id)[verdict] = true;
    for (const answers of taken) await app('ACCOUNT_UPDATE_CAR_RESULTS', answers);
    expect(backend.customer(id)[verdict]).toBe(false);
  });

  test.each([
    ['DASHBOARD_KYC_DETAILS', undefined],
    ['ACCOUNT_KYC_DETAILS', 'riskPreference'],
  ])(
    'stays failed when another phone sends its old answers along (%s)',
    async (key, currentStep) => {
      const { backend, app } = await start('mei');
      const mei = backend.customer('mei');
      await app('ACCOUNT_UPDATE_CAR_RESULTS', second(true));
      const old = { ...mei.assessment, riskPreference: 'LOW' };
      await app('ACCOUNT_UPDATE_CAR_RESULTS', first(false));
      await app(key, { currentStep, financialAssessment: old });
      expect(mei).toMatchObject({ isCarPassed: false, assessment: { riskPreference: 'LOW' } });
      expect(mei.assessment).not.toHaveProperty('investmentKnowledgeForAt');
    },
  );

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

  test.each([
    ['siti', 'isCarPassed'],
    ['chloe', 'isCkaPassed'],
  ] as const)('can be played for %s', (id, verdict) => {
    const backend = createBackend();
    for (const [situation, isPassed] of [
      ['knowledge passed', true],
      ['knowledge failed', false],
    ] as const) {
      backend.situation(situation, id);
      expect(backend.customer(id)[verdict]).toBe(isPassed);
    }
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
  await send('additionalEmploymentInformationForRecommender', { userDetails: wealthy }, 'WEALTH');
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

const speculator = {
  totalInfoWorth: 'GREATER_THAN_1000000',
  liquidityNeeds: 'VERY_IMPORTANT',
  investmentExperienceWithStocks: 'MORE_THAN_FIVE_YEARS',
  investmentExperienceWithOptions: 'NONE',
  investmentObjective: ['GROWTH', 'MARKET_SPECULATION'],
  investmentHHorizon: 'THREE_TO_FIVE_YEARS',
  maritalStatus: 'SINGLE',
};

test('the options application is taken in order and keeps both halves of its answers', async () => {
  const { backend, send } = await start('daniel');
  backend.situation('options not applied for', 'daniel');
  expect((await send('optionsSignContract')).body.message).toMatch(/^Previous step/);
  const investmentKnowledgeCar = { isCarFirstScreeningPassed: true };
  await send('optionsAssessment', { financialAssessment: { investmentKnowledgeCar } });
  await send('optionsInvestmentInfo', { optionsInvestmentDetails: speculator });
  await send('optionsRiskTolerance', { optionsInvestmentDetails: { riskTolerance: 'MODERATE' } });
  await send('optionsSignContract', { legalName: 'Daniel' });
  expect(backend.customer('daniel')).toMatchObject({
    mayTradeOptions: true,
    legalName: 'Daniel',
    optionsInvestmentDetails: { ...speculator, riskTolerance: 'MODERATE' },
  });
});

test('options stay shut for those whom they don’t suit', async () => {
  const { backend, send } = await start('daniel');
  backend.situation('options not applied for', 'daniel');
  const knows = (isCarFirstScreeningPassed: boolean) => ({
    financialAssessment: { investmentKnowledgeCar: { isCarFirstScreeningPassed } },
  });
  const tells = (details: object) => ({ optionsInvestmentDetails: details });
  for (const [step, unsuitable, suitable] of [
    ['optionsAssessment', knows(false), knows(true)],
    [
      'optionsInvestmentInfo',
      tells({ ...speculator, investmentObjective: ['INCOME'] }),
      tells(speculator),
    ],
    [
      'optionsRiskTolerance',
      tells({ riskTolerance: 'CONSERVATIVE' }),
      tells({ riskTolerance: 'SIGNIFICANT_RISK' }),
    ],
  ] as const) {
    expect((await send(step, unsuitable)).body.message).toMatch(/aren’t suitable/);
    expect((await send(step, suitable)).status).toBe(200);
  }
});

test.each([
  ['grace', { optedIn: true }, [], 'APPROVED'],
  ['siti', { optedIn: true }, [], undefined],
  ['siti', { reason: 'ANNUAL_INCOME' }, [], undefined],
  ['siti', { reason: 'ANNUAL_INCOME' }, ['payslip.pdf'], 'APPROVED'],
  ['siti', { reason: 'ANNUAL_INCOME' }, ['unreadable.pdf'], 'REJECTED'],
  ['chloe', { reason: 'ANNUAL_INCOME' }, ['payslip.pdf'], undefined],
])(
  '%s applies as an accredited investor with %j and %j: %s',
  async (id, request, files, verdict) => {
    const { backend, app, upload } = await start(id);
    const income = await Promise.all(files.map(upload));
    const { status } = await app('ACCREDITED_INVESTOR_REQUEST', {
      ...request,
      documents: { income },
    });
    expect(status).toBe(verdict ? 200 : 400);
    backend.clock.advance('1 minute');
    expect(backend.customer(id).accreditation).toBe(verdict);
  },
);

test.each([
  ['input=queen', ['place-2', 'place-5']],
  ['components=country:au&input=queen', ['place-5']],
  ['input=ang mo kio', ['place-7']],
  ['input=Orchard Rd', ['place-8']],
  ['input=290 Orchard Rd %2305-12, Singapore 238859', ['place-8']],
  ['input=atlantis', []],
])('the address search for %s', async (search, ids) => {
  const { app } = await start('liam');
  const { body } = await app('PLACES_API', undefined, {
    query: { url: `https://places.example/?${search}` },
  });
  expect(body.predictions.map(({ place_id }: { place_id: string }) => place_id)).toEqual(ids);
});
