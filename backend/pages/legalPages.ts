/*
 * Holds the legal texts as fixed HTML in two languages, looked up by page name. Three are written
 * out and open with the notice in `SAMPLE`; the other three come from `elsewhere` and stand in for
 * pages that other parties publish. Everything is put together once, when the module loads, and
 * nothing depends on the customer or the region. The `Partial` type makes a lookup possibly
 * undefined, so callers have to deal with a name that has no page.
 */
import type { PageText } from './portfolioPages';

/**
 * Has to stand above `legalPages`, whose templates read it while the module loads; a `const` read
 * before its line throws. It is a paragraph of its own, so it goes in front of the first heading
 * and not inside another paragraph. A new text that is written out here needs it in both
 * languages.
 */
const SAMPLE = {
  en: '<p><b>This text is a sample. It belongs to a demonstration, and nobody is bound by it.</b></p>',
  zh: '<p><b>此為示範用的樣本，對任何人均無約束力。</b></p>',
};

/** Only Singapore and Australia have what leads to them, and both read English. */
const elsewhere = (title: string, place: string, text: string): PageText => {
  // `place` ends a sentence, so it brings its own article and no full stop: `the online tutorial`
  // gives “This page takes the place of the online tutorial.” `text` follows outside that
  // paragraph and must bring its own elements, which is also what lets it contain a list: a `ul`
  // can't sit inside a `p`.
  const body = `<p><b>This page takes the place of ${place}.</b></p>${text}`;
  // The English goes under both keys because `PageText` is read by language: a reader with Chinese
  // set gets the English page instead of a blank one. A translated page therefore can't be made
  // with this helper and needs an entry written out like those above.
  return { title: { en: title, zh: title }, body: { en: body, zh: body } };
};

/** What customers agree to, and whom they deal with besides us, by the name of the page. */
export const legalPages: Partial<Record<string, PageText>> = {
  'terms-and-conditions': {
    title: { en: 'Terms and Conditions', zh: '條款及細則' },
    body: {
      en: `${SAMPLE.en}
<h3>Your account</h3>
<p>You open it for yourself, with your own details, and tell us when they change.</p>
<h3>Your login</h3>
<p>Keep your password and your codes to yourself: we never ask you for them. Tell us at once if somebody else may know them.</p>
<h3>Your orders</h3>
<p>We carry out what you confirm in the app. What it costs stands there before you confirm.</p>
<h3>Risk</h3>
<p>Investments can lose value, and you may get back less than you have put in.</p>
<h3>Leaving us</h3>
<p>You can close your account at any time. It costs nothing.</p>`,
      zh: `${SAMPLE.zh}
<h3>你的賬戶</h3>
<p>你須以本人的真實資料為自己開立賬戶，並於資料變更時通知我們。</p>
<h3>登入資料</h3>
<p>請勿向任何人透露你的密碼及驗證碼，我們絕不會向你索取。如懷疑他人知悉，請立即通知我們。</p>
<h3>你的指示</h3>
<p>我們會執行你在應用程式內確認的指示。確認之前，你可查看所需費用。</p>
<h3>風險</h3>
<p>投資價值可跌可升，你取回的金額或會少於投入的本金。</p>
<h3>結束賬戶</h3>
<p>你可隨時結束賬戶，毋須繳付任何費用。</p>`,
    },
  },
  'privacy-policy': {
    title: { en: 'Privacy Policy', zh: '私隱政策' },
    body: {
      en: `${SAMPLE.en}
<h3>What we keep</h3>
<p>The details that the law has us ask for when you open an account, and what you do with it.</p>
<h3>Who gets to see it</h3>
<p>Those who carry out your payments and orders for us, and authorities that may ask for it by law. We sell it to nobody.</p>
<h3>How long</h3>
<p>As long as you have an account, and then for as many years as the law asks.</p>
<h3>What you can do</h3>
<p>You see your details in the app, and can ask us to correct them or to send you a copy.</p>`,
      zh: `${SAMPLE.zh}
<h3>我們保留的資料</h3>
<p>包括法例要求我們於開戶時收集的資料，以及你使用賬戶的紀錄。</p>
<h3>誰可查閱</h3>
<p>為我們處理你的付款及指示的機構，以及依法有權索取資料的監管機構。我們絕不會出售你的資料。</p>
<h3>保留多久</h3>
<p>資料會於你持有賬戶期間保留，其後再按法例要求保留若干年。</p>
<h3>你的權利</h3>
<p>你可在應用程式內查看個人資料，並可要求我們更正或提供副本。</p>`,
    },
  },
  'vendor-agreement': {
    title: { en: 'Agreements of other vendors', zh: '其他供應商的協議' },
    body: {
      en: `${SAMPLE.en}
<p>The prices in the app come from the exchanges. Each has an agreement with those who read them: use the prices for your own investments only, and pass them on to nobody.</p>
<ul>
<li><a href="../documents/nyse-subscriber-agreement.pdf">NYSE Non Professional Subscriber Agreement</a>
<li><a href="../documents/nasdaq-subscriber-agreement.pdf">NASDAQ Global Subscriber Agreement</a>
</ul>`,
      zh: `${SAMPLE.zh}
<p>應用程式內的報價來自各交易所。各交易所均與報價用戶訂有協議：報價只可用於個人投資，不得轉發他人。</p>
<ul>
<li><a href="../documents/nyse-subscriber-agreement.pdf">NYSE Non Professional Subscriber Agreement</a>
<li><a href="../documents/nasdaq-subscriber-agreement.pdf">NASDAQ Global Subscriber Agreement</a>
</ul>`,
    },
  },
  'alpaca-disclosures': elsewhere(
    'Alpaca',
    'Alpaca’s website',
    '<p>There the broker publishes how it carries out orders, what it earns from them, who supervises it, and how what it holds for customers is protected.</p>',
  ),
  'openmarkets-legal': elsewhere(
    'Openmarkets',
    'Openmarkets’ website',
    '<p>There the broker publishes its Financial Services Guide, how it carries out orders, and whom to turn to with a complaint.</p>',
  ),
  'complex-products-tutorial': elsewhere(
    'Tutorial on complex products',
    'the online tutorial',
    `<p>The real one takes about an hour and ends with a test. It teaches</p>
<ul>
<li>what makes a product complex: its value depends on something else, in ways that are hard to foresee
<li>how much one can lose with it, and how fast
<li>what to ask before buying it
</ul>`,
  ),
};
