import { HTML_TAG, TRANSLATION_REGEXP } from '@/constants/markup';

import { changes as australian } from './en-au/index';
import { changes as english } from './en-hk/index';
import { inBrowser as englishInBrowser } from './en-sg/browser.web';
import { TRANSLATIONS as singapore } from './en-sg/index';
import { changeTexts } from './texts';
import { textsOf } from './textsOf';
import { inBrowser as chineseInBrowser } from './zh-hk/browser.web';
import { changes as traditional } from './zh-hk/index';

const australia = changeTexts(singapore, ...australian);
const hongKong = changeTexts(singapore, ...english);
const chinese = changeTexts(hongKong, ...traditional);

const markupOf = (text: string) =>
  new Set([...(text.match(TRANSLATION_REGEXP) ?? []), ...(text.match(HTML_TAG) ?? [])]);

/** An agreement line knows the links of every region's brokers. */
const AGREEMENT_LINE = /^sign_contract_screen\.(agreements|vendor_agreements_without_asx_text)\b/;
const AUSTRALIAN_LINK = /^<\/?(OpenMarketTerms|AlpacaCryptoAgreement|ThirdPartyAgreement)>$/;
const isAgreementLink = (path: string, name: string) =>
  AGREEMENT_LINE.test(path) && AUSTRALIAN_LINK.test(name);

// Screens fill in what Singapore's text asks for: another text may do with less, but can't ask for more.
test.each([
  ['English for Australia', australia],
  ['English for Hong Kong', hongKong],
  ['Chinese for Hong Kong', chinese],
  ['English in a browser', changeTexts(singapore, englishInBrowser)],
  ['Chinese in a browser', changeTexts(chinese, chineseInBrowser)],
])('%s asks for no more than Singapore', (_, table) => {
  const known = new Map(textsOf(singapore).map(([path, text]) => [path, markupOf(text)]));
  const unknown = textsOf(table).flatMap(([path, text]) => {
    const markup = known.get(path);
    return markup
      ? [...markupOf(text)].filter((name) => !markup.has(name) && !isAgreementLink(path, name))
      : path;
  });
  expect(unknown).toEqual([]);
});

test('a text leaves out what its screen fills in only where it is meant to', () => {
  const fewer = (table: object) => {
    const texts = new Map(textsOf(table));
    return textsOf(singapore)
      .filter(([path, text]) => markupOf(texts.get(path) ?? '').size < markupOf(text).size)
      .map(([path]) => path);
  };
  expect(fewer(australia)).toEqual([
    'settings.personal_details_section.bottom_info_text',
    'confirmationPopup.warningText1',
    'confirmationPopup.warningText2',
  ]);
  const inHongKong = [
    'portfolios_tab.referral_card.referral_reward_caption',
    'referral_program_screen.referral_reward_caption',
    'grouped_portfolios_tab.empty_section_content.PLOVA_FLEXI.description',
    'grouped_portfolios_tab.empty_section_content.PLOVA_GUARANTEED.description',
  ];
  expect(fewer(hongKong)).toEqual(inHongKong);
  expect(fewer(chinese).filter((path) => !inHongKong.includes(path))).toEqual([
    'recurring.transferFundsToInvestment',
    'internal_transfer_screen.transfer_fund_form.acknowledge_quick_text',
    'lockin_confirmation_screen.lockin_deposit_prevention_section.bullet_points_list',
  ]);
});

const phoneMessages = /we’ll notify you|enable push|send a push|notify me<|get notified/i;

test.each([
  ['Singapore', [], phoneMessages],
  ['Australia', australian, phoneMessages],
  ['Hong Kong', english, phoneMessages],
  [
    'Hong Kong, in Chinese',
    [...english, ...traditional, chineseInBrowser],
    /推送通知，|發出推送|開啟推送通知<|>通知我</,
  ],
])('a browser promises no messages on the phone: %s', (_, changes, promise) => {
  const table = changeTexts(singapore, englishInBrowser, ...changes);
  expect(textsOf(table).filter(([, text]) => promise.test(text))).toEqual([]);
});

/** The firm's own details, names of routes, and what the firm publishes in English only. */
const keptEnglish = [
  /^addFunds\.(recipient|emailOfBusiness|nameOfBusiness)/,
  /^portfolioSection\.loading_data_error_/,
  /screen_?name$/i,
];

test('Hong Kong reads every text in Chinese', () => {
  const translated = new Set(traditional.flatMap((part) => textsOf(part).map(([path]) => path)));
  const english = textsOf(singapore)
    .filter(([path, text]) => /[a-z]{2}/.test(text) && !translated.has(path))
    .map(([path]) => path);
  expect(english.filter((path) => !keptEnglish.some((kept) => kept.test(path)))).toEqual([]);
});
