import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

type Step = { key: string; status: string };

async function start() {
  const backend = createBackend();
  const app = await logIn(backend, 'arjun');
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
    documentStatus: { residencyProofUploaded: false },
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
  ['tax number', { taxInformation: [{ taxResidenceCountry: 'Singapore', tin: '000' }] }, 99998],
  ['tax country', { taxInformation: [{ taxResidenceCountry: 'Cuba' }] }, 99999],
])('a wrong %s is refused, and nothing of it is kept', async (_name, userDetails, code) => {
  const { send, info } = await start();
  expect((await send('getStarted', { userDetails })).body.code).toBe(code);
  expect((await info()).info.userDetails).toEqual({ firstName: 'Arjun', lastName: 'Menon' });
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
