import { getIsSingpassQrCode, readReturnLink, toAppLink } from './links';

test.each([
  ['https://app.singpass.gov.sg/qrlogin', true],
  ['HTTPS://WWW.SingpassMobile.sg/QRLOGIN/?ref=1#top', true],
  ['intent://singpassmobile.sg/txnsign#Intent;scheme=https;end', true],
  ['https://app.singpass.gov.sg/qrlogin/more', false],
  ['https://app.singpass.gov.sg', false],
  ['http://app.singpass.gov.sg/qrlogin', false],
  ['https://app.singpass.gov.sg:8443/qrlogin', false],
  ['https://app.singpass.gov.sg.evil.example/qrlogin', false],
  ['', false],
])('%s is a link of the identity app: %s', (link, expected) => {
  expect(getIsSingpassQrCode(link)).toBe(expected);
});

test('an intent can’t choose the app that opens it', () => {
  const intent = 'intent://singpassmobile.sg/qrlogin?ref=1#Intent;package=evil.example;end';
  expect(toAppLink(intent)).toBe('https://singpassmobile.sg/qrlogin?ref=1');
});

const RETURN = 'https://ovra.example/sg/dashboard/account-setup/get-started';

test.each([
  [`${RETURN}?state=s&code=a%2Bb`, { state: 's', code: 'a+b' }],
  [`${RETURN}?state=s&error=access_denied`, { state: 's' }],
  [`${RETURN}-too?state=s&code=c`, undefined],
  [`https://evil.example/?${RETURN}&state=s&code=c`, undefined],
])('the return link %s', (link, expected) => {
  expect(readReturnLink(link, RETURN)).toEqual(expected);
});
