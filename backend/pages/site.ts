/*
 * Builds the pages of the public site as HTML and answers with one of them. A visit goes into
 * sitePage; contentOf finds the text, headerOf makes the bars above it, and page puts the two
 * together. The order of the look-ups in contentOf decides which text wins when several sources
 * know a name. A name that no source knows is answered with failedPage and 404, before a header is
 * built. Links repeat the visitor's region and language, so that both last from page to page.
 */
import type { Country } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { answers } from '@backend/fixtures/content/answers';
import { commentary } from '@backend/fixtures/content/commentary';
import { guides } from '@backend/fixtures/content/guides';
import { magazine } from '@backend/fixtures/content/magazine';

import { failedPage } from './bank';
import { closurePage } from './closurePages';
import { goalPages } from './goalPages';
import { escapeHtml, page } from './html';
import { learnPages, lessonLinks } from './learnPages';
import { legalPages } from './legalPages';
import { type PageText, portfolioPages, regionalPortfolioPages } from './portfolioPages';
import { tradePages } from './tradePages';

interface Visit {
  /** Of the page, such as "faq-hk-zh". */
  name: string;
  region: Country;
  language: 'en' | 'zh';
  /**
   * Gets a path that begins with a slash and already carries its query.
   */
  web: (path: string) => string;
}

/**
 * Holds one language, already chosen. The body is markup, so plain words have to be escaped before
 * they become part of it.
 */
interface Content {
  title: string;
  body: string;
}

/** In the visitor's region and language, as HTML has it. */
const addressOf = (path: string, { region, language, web }: Visit) =>
  escapeHtml(web(`/${path}?region=${region}&language=${language}`));

/**
 * The height is fixed whatever the content is, because the sums in headerOf rest on it.
 */
const row = (height: number, content = '') => `<div style="height:${height}px">${content}</div>`;

/**
 * The site's bars are as high as those that the app hides: of the magazine 148, of the help centre 60 and 100, of the
 * pages for beginners 56 in Singapore and 120 elsewhere.
 */
function headerOf(visit: Visit): string {
  const { name, language } = visit;
  // It is made to stand in the app.
  if (name === 'income-version-b') return '';
  // Goes by the start of the name, so "faq-hk-zh" counts, and so does "client-tiers-au-en".
  const isHelp = /^(faq|help-|client-tiers-|egiro)/.test(name);
  // A page of the help centre is left out even if learnPages or goalPages has its name, so that it
  // keeps the brand's row of 60 above the search row of 100.
  const isForBeginners = !isHelp && (name in learnPages || name in goalPages);
  const brand = row(isForBeginners ? 56 : 60, '<b>Ovra</b>');
  const words = {
    en: { search: 'Search', links: { magazine: 'Magazine', learn: 'Learn', faq: 'FAQ' } },
    zh: { search: '搜尋', links: { magazine: '雜誌', learn: '學習', faq: '常見問題' } },
  }[language];
  if (isHelp)
    return `<header>${brand}${row(100, `<input type="search" placeholder="${words.search}" aria-label="${words.search}">`)}</header>`;
  const links = Object.entries(words.links).map(
    ([one, title]) => `<a href="${addressOf(`pages/${one}`, visit)}">${title}</a>`,
  );
  // Added to the brand's row, this makes 60 + 88 = 148 for an article of the magazine, 56 + 64 =
  // 120 for a beginners' page and 60 + 104 = 164 for the rest. Where the app hides only 56 of a
  // beginners' page, the brand goes and the row of links stays.
  const height = name.startsWith('magazine/') ? 88 : isForBeginners ? 64 : 104;
  return `<header>${brand}${row(height, links.join(''))}</header>`;
}

/** "regular-investing" → "Regular investing" */
export function titleOf(file: string): string {
  // The ending goes first, then the hyphens: "risk-disclosure.pdf" becomes "risk disclosure". Only
  // the first letter is raised after that, and an empty name stays empty.
  const words = file.replace(/\.\w+$/, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/**
 * One flat list for looking up by id. An item without an id turns into an empty array, which
 * flatMap drops. Should two share an id, the first is found: guides come before the magazine, and
 * that before the commentary.
 */
const articles = [...guides.flatMap(({ items }) => items), ...magazine, ...commentary].flatMap(
  (item) => ('id' in item ? item : []),
);

/** Pages that say what an article of the app says. */
const sameAs: Partial<Record<string, number>> = {
  'regular-investing': 104,
  'cash-management': 201,
  'market-outlook': 601,
  rebalancing: 501,
};

/**
 * A later entry replaces an earlier one of the same key, so those written out here win over the
 * ones that are spread in. The keys are names after contentOf has cut their ending: a language, or
 * a region with a language.
 */
const ownPages: Partial<Record<string, PageText>> = {
  ...portfolioPages,
  ...tradePages,
  ...goalPages,
  ...learnPages,
  ...legalPages,
  // Australia has no portfolios to pay for.
  'client-tiers-au': learnPages['trading-fees'],
  children: {
    title: { en: 'Save for your children', zh: '為子女儲蓄' },
    body: {
      en: '<p>A portfolio can carry a child’s name. It stays yours, and you decide when to hand over what is in it. Eighteen years are a long time to grow: even small amounts become a first year at university, or the deposit on a first home.</p>',
      zh: '<p>投資組合可以子女命名，但仍屬於你，由你決定何時將資金交給他們。十八年足以讓資金慢慢增長：即使每次存入少許，亦可成為大學首年的學費，或首個居所的首期。</p>',
    },
  },
  'schedule-portfolio-deposits': {
    title: { en: 'Schedule deposits into a portfolio', zh: '定期存入資金至投資組合' },
    body: {
      en: '<p>In your banking app, add Ovra as a payee with the account details under Add funds. Set up a recurring transfer to that payee, and choose the amount and the day.</p><p>Enter the portfolio’s reference code as the comment: it tells us where the money belongs. To change or stop the transfer, go to your bank.</p>',
      zh: '<p>在銀行應用程式中，按「存入資金」頁面的賬戶資料將 Ovra 加為收款人，然後設定定期轉賬的金額及日期。</p><p>請在備註填上投資組合的參考編號，以便我們分配資金。如要更改或停止轉賬，請向你的銀行辦理。</p>',
    },
  },
  'schedule-brokerage-deposits': {
    title: { en: 'Schedule deposits into your brokerage account', zh: '定期存入資金至證券賬戶' },
    body: {
      en: '<p>In your banking app, add Ovra as a payee with the account details under Add funds. Set up a recurring transfer to that payee, and choose the amount and the day.</p><p>The account number is yours alone, so a bank transfer needs no reference code. To change or stop the transfer, go to your bank.</p>',
      zh: '<p>在銀行應用程式中，按「存入資金」頁面的賬戶資料將 Ovra 加為收款人，然後設定定期轉賬的金額及日期。</p><p>賬戶號碼只屬於你，銀行轉賬毋須參考編號。如要更改或停止轉賬，請向你的銀行辦理。</p>',
    },
  },
  egiro: {
    title: { en: 'eGIRO', zh: 'eGIRO' },
    body: {
      en: '<h3>What is it?</h3><p>A direct debit that you set up online with your bank. We then collect money from your account whenever you add funds, within seconds.</p><h3>Whose account can I link?</h3><p>Only one in your own name.</p><h3>How much can you collect?</h3><p>Only what you ask for, and never more than the payment limit that you have set.</p><h3>How do I end it?</h3><p>Unlink the account in the app under bank accounts, or end it with your bank.</p>',
      zh: '<h3>這是甚麼？</h3><p>你可於網上向銀行申請的直接付款授權。其後每次存入資金，我們會在數秒內從你的銀行賬戶收取款項。</p><h3>可連結誰的賬戶？</h3><p>只限你本人名下的賬戶。</p><h3>你們可收取多少？</h3><p>只會收取你指定的金額，且不會超過你設定的付款限額。</p><h3>如何取消？</h3><p>你可在應用程式的銀行賬戶頁面解除連結，或向你的銀行辦理。</p>',
    },
  },
  statements: {
    title: { en: 'Statements by email', zh: '電郵結單' },
    body: {
      en: '<p>Each month we send your statement to the email address of your account. Earlier ones stay in the app, where you can download them.</p>',
      zh: '<p>我們每月會將結單發送至你賬戶的電郵地址。過往的結單仍可在應用程式內下載。</p>',
    },
  },
  'email-settings': {
    title: { en: 'Your email settings', zh: '電郵設定' },
    body: {
      en: '<p>Your statements go to the address with which you log in. You can change it in the app, under your personal details.</p>',
      zh: '<p>結單會發送至你的登入電郵地址。你可在應用程式的個人資料頁面更改。</p>',
    },
  },
  'standing-instructions': {
    title: { en: 'Auto-invest', zh: '自動投資' },
    body: {
      en: '<p>Auto-invest moves a fixed amount from your Plova portfolio into an investment portfolio, as often as you choose. You don’t need to find the right moment: some months you buy at a high price, others at a low one.</p><p>Keep enough in Plova a day before the transfer. If there is too little, we leave that transfer out and go on with the next. You can skip, pause, change or delete it at any time.</p>',
      zh: '<p>自動投資會按你選擇的頻率，將固定金額由你的 Plova 組合轉至投資組合。你毋須尋找入市時機：有時高價買入，有時低價買入。</p><p>請於轉賬前一天確保 Plova 有足夠資金。如資金不足，我們會跳過該次轉賬，並如期進行下一次。你可隨時跳過、暫停、更改或刪除自動投資。</p>',
    },
  },
  'saving-as-a-couple': {
    title: { en: 'Saving as a couple: a talk', zh: '二人理財：訪談' },
    body: {
      en: '<p>“We don’t discuss single expenses any more,” says Hui Min. “We agreed on one number, what goes aside on the first of the month. Everything else is nobody’s business.”</p><p>It took the two of them a year to find that number. They began with half of what they thought possible, and raised it with each pay rise.</p>',
      zh: '<p>慧敏說：「我們不再逐項討論開支，只商定一個數字，就是每月首日存起多少。其餘的，各自作主。」</p><p>兩人花了一年才找到這個數字。他們由自認可行金額的一半開始，每次加薪便調高一點。</p>',
    },
  },
};

/** Ends the name of a page that each region has in each language. */
export const REGIONAL = /-(sg|hk|au)-(en|zh)$/;

/** The help centre's category for managed portfolios. */
export const PORTFOLIO_QUESTIONS = 'faq-managed-portfolios';

/** The name of the site's first page. */
export const HOME = 'home';

/** Nothing where the site has no such page. */
function contentOf(visit: Visit): Content | undefined {
  const { name, region, language } = visit;
  // The title is plain text and is escaped here. HTML lets the end tag of a list item be left out.
  const link = (path: string, title: string) =>
    `<li><a href="${addressOf(path, visit)}">${escapeHtml(title)}</a>`;

  // "magazine/some-title" gives "some-title"; for a name outside the magazine the slug is
  // undefined.
  const [, slug] = /^magazine\/(.+)/.exec(name) ?? [];
  // An article of the magazine is known by its slug. Other names may still lead to an article
  // through sameAs, which is how "rebalancing" gets the text of article 501.
  const known = magazine.find((one) => one.slug === slug)?.id ?? sameAs[name];
  // The first source that knows the name wins, and the more particular ones come first.
  // "client-tiers-au-en" loses only its language at first and finds "client-tiers-au";
  // "client-tiers-sg-en" has no such entry among those written out above and is tried again as
  // "client-tiers". Were the two steps swapped, Australia's own entry could be passed over. A slug
  // without an article is looked up among the own pages too.
  const text =
    (name === 'account-closure' ? closurePage(region) : undefined) ??
    regionalPortfolioPages(region)[name] ??
    articles.find(({ id }) => id === known) ??
    ownPages[name.replace(/-(en|zh)$/, '')] ??
    ownPages[slug ?? name.replace(REGIONAL, '')];
  if (text)
    return {
      title: text.title[language],
      body: text.body[language] + lessonLinks(name, region, language),
    };

  // Each question has a page of its own, named "help-" and then the name of its answer.
  const answer = answers.find((one) => `help-${one.name}` === name);
  if (answer) return { title: answer.question[language], body: answer.answer[language] };
  // Whatever else begins with "faq" gets a list of questions, so the general page needs no entry
  // for each region and language.
  if (name.startsWith('faq')) {
    const isCategory = name === PORTFOLIO_QUESTIONS;
    const { products } = REGIONS[region];
    const hasPortfolios = products.includes(ProductEnum.WEALTH);
    const hasBrokerage = products.includes(ProductEnum.ACTIVE_TRADING);
    // A question has to pass all three filters. Those about portfolios need a region that offers
    // them; the others are left out of the portfolio category. In a region without portfolios that
    // category is therefore an empty list, while the general page still shows its other questions.
    // Those about trades need brokerage in the region, and some are for Singapore alone.
    const questions = answers
      .filter(({ isAboutPortfolios }) => (isAboutPortfolios ? hasPortfolios : !isCategory))
      .filter(({ isAboutTrades }) => !isAboutTrades || hasBrokerage)
      .filter(({ isOnlyForSingapore }) => !isOnlyForSingapore || region === 'sg')
      .map((one) => link(`pages/help-${one.name}`, one.question[language]));
    const title = isCategory
      ? { en: 'Managed portfolios', zh: '全權管理組合' }
      : { en: 'FAQs', zh: '常見問題' };
    return {
      title: title[language],
      body: `<ul>${questions.join('')}</ul>`,
    };
  }
  if (name === 'magazine') {
    const titles = magazine.map((one) => link(`pages/magazine/${one.slug}`, one.title[language]));
    return { title: { en: 'Magazine', zh: '雜誌' }[language], body: `<ul>${titles.join('')}</ul>` };
  }

  // Everything that has a page has returned by now, except the first page. Undefined becomes a 404
  // in sitePage.
  if (name !== HOME) return undefined;
  const { intro, risks } = {
    en: {
      intro: 'This page takes the place of Ovra’s website. What it publishes:',
      risks: 'Risk disclosure',
    },
    zh: { intro: '此頁代替 Ovra 的網站。網站載有：', risks: '風險披露' },
  }[language];
  // The words of each link are the title of the page that it leads to, so the two stay the same
  // when a title changes.
  const published = ['terms-and-conditions', 'privacy-policy'].map((one) =>
    link(`pages/${one}`, ownPages[one]?.title[language] ?? ''),
  );
  return {
    title: 'Ovra',
    body: `<p>${intro}</p><ul>${published.join('')}${link('documents/risk-disclosure.pdf', risks)}</ul>`,
  };
}

/** A page of the public site. */
export function sitePage(visit: Visit): Response {
  const content = contentOf(visit);
  if (!content) return failedPage(404);
  const { title, body } = content;
  return page(title, body, { language: visit.language, header: headerOf(visit) });
}
