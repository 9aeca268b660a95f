import type { PageText } from './portfolioPages';

/** Before somebody closes their account. */
export const closurePages: Partial<Record<string, PageText>> = {
  'account-closure': {
    title: { en: 'Closing your account', zh: '結束賬戶' },
    body: {
      en: `<p>You can ask us to close your account at any time, in the app. It costs nothing.</p>
<h3>Before you ask</h3>
<ul>
<li>Withdraw everything from your portfolios, and wait until the money has reached your bank.</li>
<li>Sell your shares and funds, cancel open orders, and withdraw your cash balance.</li>
<li>Stop your recurring transfers, also those that you have set up with your bank.</li>
<li>Download the statements and tax documents that you need.</li>
</ul>
<h3>What happens then</h3>
<p>We check that the account is empty. If something is left, we get in touch with you first. Otherwise we close it within 5 business days and tell you by email.</p>
<p>Until then you can use the app as before, and take your request back.</p>
<h3>What we keep</h3>
<p>The law has us keep records of your account for some years. We use them for nothing else.</p>`,
      zh: `<p>你可隨時在應用程式內申請結束賬戶，毋須繳付任何費用。</p>
<h3>申請之前</h3>
<ul>
<li>提取所有投資組合內的資金，並等待款項存入你的銀行賬戶。</li>
<li>賣出所有股票及基金，取消未完成的訂單，並提取現金結餘。</li>
<li>停止所有定時轉賬，包括你在銀行設定的轉賬。</li>
<li>下載你需要的結單及稅務文件。</li>
</ul>
<h3>申請之後</h3>
<p>我們會核實賬戶內已沒有資產。如有剩餘資產，我們會先與你聯絡；否則會於 5 個營業日內結束賬戶，並以電郵通知你。</p>
<p>在此之前，你可如常使用應用程式，亦可取消申請。</p>
<h3>我們保留的資料</h3>
<p>法例要求我們保留你的賬戶紀錄數年，我們不會將其用於其他用途。</p>`,
    },
  },
};
