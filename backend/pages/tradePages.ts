import type { PageText } from './portfolioPages';

/** What the site says about trading, by the name of the page. */
export const tradePages: Record<string, PageText> = {
  'crypto-risk-disclosure': {
    title: { en: 'The risks of crypto', zh: '加密貨幣的風險' },
    body: {
      en: '<p>Crypto prices can fall by half within days, and you can lose all that you put in. Invest only what you can afford to lose.</p><h3>Less protection</h3><p>Crypto assets are neither deposits nor shares. No compensation scheme covers them if an exchange or a custodian fails.</p><h3>Trading can stop</h3><p>Markets run around the clock, but a busy network or an outage can delay an order, or fill it far from the price that you saw.</p><h3>Rules can change</h3><p>New laws and taxes may limit what you can hold or sell.</p>',
      zh: '<p>加密貨幣的價格可於數日內下跌一半，你可能損失全部本金。請只投入你能承受損失的金額。</p><h3>保障較少</h3><p>加密資產既非存款，亦非股票。如交易所或託管人倒閉，並無任何賠償計劃提供保障。</p><h3>交易可能中斷</h3><p>市場全日運作，但網絡繁忙或故障可令訂單延誤，或以遠離你所見的價格成交。</p><h3>規例可能改變</h3><p>新的法例及稅項或會限制你可持有或出售的資產。</p>',
    },
  },
  'ucits-orders': {
    title: { en: 'How UCITS orders are filled', zh: 'UCITS 訂單如何成交' },
    body: {
      en: '<p>We collect orders for UCITS funds and send them to the exchange in London together, once each trading day.</p><h3>Submitted</h3><p>Your order waits for the next cut-off, at 14:00 London time.</p><h3>Scheduled</h3><p>It has been put together with the others for the same fund.</p><h3>Executed</h3><p>All of them are filled at 15:00 London time, at the price of that moment, which may differ from the one you saw. You get whole units, and what is left of your amount stays in your cash.</p>',
      zh: '<p>我們會收集 UCITS 基金的訂單，於每個交易日一併送往倫敦的交易所。</p><h3>已提交</h3><p>訂單正等候下一個截單時間，即倫敦時間 14:00。</p><h3>已排期</h3><p>訂單已與同一基金的其他訂單合併。</p><h3>已成交</h3><p>所有訂單於倫敦時間 15:00 按當時價格成交，價格或與你所見不同。你會獲得完整單位，餘額則保留為現金。</p>',
    },
  },
};
