import { readBankReturn } from './readBankReturn';

const OURS = 'https://app.ovra.example/sg';
const back = (host: string) => `${host}/dashboard/egiro?bank=1&boTransactionRefNo=123`;
const login = (host: string, target: string) =>
  `${host}/login?redirectTo=${encodeURIComponent(target)}`;

test.each([
  [back(OURS), { mandateId: '123' }],
  [login(OURS, back(OURS)), { mandateId: '123' }],
  [login(OURS, back('')), { mandateId: '123' }],
  [`${back(OURS)}=4`, { mandateId: '123' }],
  [`${OURS}/dashboard/egiro`, { mandateId: undefined }],
  [`${OURS}/dashboard`, undefined],
  [`${OURS}/login?redirectTo=/dashboard/egiro%E0%A4%A`, undefined],
  [back('https://app.ovra.example.bank.example'), undefined],
  [login('https://bank.example', back(OURS)), undefined],
  [login(OURS, back('https://bank.example')), undefined],
])('%s', (url, expected) => {
  expect(readBankReturn(url, OURS)).toEqual(expected);
});
