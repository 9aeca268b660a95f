/*
 * Puts together the help text about closing an account for one region, in English and Chinese. The
 * shared list of steps is narrowed to the region's products and then written into both bodies, so
 * the two languages show the same steps in the same order.
 */
import type { Country } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import type { Text } from '@backend/fixtures/content/text';

import type { PageText } from './portfolioPages';

/** Without a product it concerns everybody. */
const steps: (Text & { product?: ProductEnum })[] = [
  {
    product: ProductEnum.WEALTH,
    en: 'Withdraw everything from your managed portfolios and from cash management. Money that is locked in can leave at the end of its term.',
    zh: '提取全權管理組合及現金管理內的所有資金。已鎖定的資金可於期滿後提取。',
  },
  {
    product: ProductEnum.WEALTH,
    en: 'Delete your auto-investments.',
    zh: '刪除你的自動投資。',
  },
  {
    product: ProductEnum.ACTIVE_TRADING,
    en: 'Sell what you hold in your brokerage account, cancel open orders, and withdraw your cash balance.',
    zh: '賣出證券賬戶內的所有持倉，取消未完成的訂單，並提取現金結餘。',
  },
  {
    product: ProductEnum.ACTIVE_TRADING,
    en: 'Delete your recurring buys.',
    zh: '刪除你的定期買入。',
  },
  {
    en: 'Stop the recurring transfers that you have set up with your bank.',
    zh: '停止你在銀行設定的定期轉賬。',
  },
  { en: 'Wait until the money has reached your bank.', zh: '等候款項存入你的銀行賬戶。' },
  {
    en: 'Download the statements and tax documents that you need.',
    zh: '下載你需要的結單及稅務文件。',
  },
];

/** Before somebody closes their account: what there is to do in their region. */
export function closurePage(region: Country): PageText {
  const { products } = REGIONS[region];
  // A step without a product passes at once. In a region with WEALTH but not ACTIVE_TRADING, five
  // of the seven steps remain. The filter keeps their order, which matters to readers: selling and
  // withdrawing come before waiting for the money.
  const own = steps.filter(({ product }) => !product || products.includes(product));
  // Runs once for each language. The texts go into the markup as they are, so a step that needs an
  // ampersand or an angle bracket has to write it as an entity.
  const list = (language: keyof Text) => own.map((step) => `<li>${step[language]}</li>`).join('\n');
  return {
    title: { en: 'Closing your account', zh: '結束賬戶' },
    body: {
      en: `<p>You can ask us to close your account at any time, in the app. It costs nothing.</p>
<h3>Before you ask</h3>
<ul>
${list('en')}
</ul>
<h3>What happens then</h3>
<p>We check that the account is empty, and close it within 5 business days. If something is left by then, we tell you by email what it is, and close the account once it has gone.</p>
<p>Until then you can use the app as before, and take your request back.</p>
<h3>What we keep</h3>
<p>The law has us keep records of your account for some years. We use them for nothing else.</p>`,
      zh: `<p>你可隨時在應用程式內申請結束賬戶，毋須繳付任何費用。</p>
<h3>申請之前</h3>
<ul>
${list('zh')}
</ul>
<h3>申請之後</h3>
<p>我們會核實賬戶內已沒有資產，並於 5 個工作天內結束賬戶。如屆時仍有剩餘資產，我們會以電郵通知你，並於資產清空後結束賬戶。</p>
<p>在此之前，你可如常使用應用程式，亦可取消申請。</p>
<h3>我們保留的資料</h3>
<p>法例要求我們保留你的賬戶紀錄數年，我們不會將其用於其他用途。</p>`,
    },
  };
}
