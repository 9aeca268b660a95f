import type { wealthDashboard as singapore } from '@/localisation/tables/en-sg/wealth-dashboard';
import type { Changes } from '@/localisation/tables/texts';

export const wealthDashboard = {
  portfolio: { topup_nudge_card: { nudge_text: '增加投資金額以收取現金派息' } },
  portfoliosDetailsActive: {
    composition: '組合',
    active: '已啟動的投資組合',
    dormant: '無投資活動的投資組合',
    inActive: '未啟動的投資組合',
    title: '投資組合詳情',
    reblancingHistory: '調倉歷史',
    rebalanceHistory: '調倉歷史',
    dividendRoutingLable: '紅利',
    transactionInfo: '* 極小的單位及金額以 <0.01 列示',
    unit: '單位',
    createdOn: '建立日期',
    reportingCurrency: '申報貨幣：',
    lastUpdate: '最後更新：',
    rebatesCardTitle: '回贈',
    rebatesPageTitle: '回贈',
    past_return_card: {
      title_text: '{{portfolioName}}的過往回報',
      table_header_list: [
        { value: 'year', label: '期間' },
        { value: 'cumulative', label: '累計' },
        { value: 'annual', label: '年化' },
        { value: 'growth', label: '100,000 的增長' },
      ],
    },
  },
  payoutHistory: {
    quarterlyPayout: '季度派息總額',
    monthlyPayout: '月度派息總額',
    nextPayout: '下個派息日*',
    dividendPayout: '現金派息記錄',
    title: '現金派息記錄',
    payoutHistoryRoutingLabel: '派息紀錄',
  },
  portfolioCommon: {
    plovaDisclaimer:
      '<text>OvraPlova預期計收益率並不保證未來的表現。正收益率並不代表正回報。<learnMore>了解 Ovra 如何計算預期計收益。</learnMore></text>',
    portfolioDisclaimer:
      '資料來源：Ovra 內部回溯測試數據、BlackRock（貝萊德）、Invesco（景順）、Vanguard（領航）及 StateStreet（道富）。過往回報並不保證未來的表現',
  },
  portfolioCash: {
    pageTitle: ' 你的Plova組合',
    trailerFree: '100% 回佣',
    noMinBalance: '無鎖定年期、無最低餘額、無管理費',
    dailyActualReturns: '每天結算利息',
    freeTransfer: '無限次免費轉賬',
    pageSubText:
      '專為閒置現金及短期資金需要而設，緊貼貨幣市場利率，自推出以來從未錄得負數的每週回報。',
  },
  portfolioVuzozi100: {
    pageHeaderText: '你的 Core Vuzozi100 組合',
    pageSubHeader: '正在物色分散投資於股票、債券及大宗商品的投資組合？',
  },
} satisfies Changes<typeof singapore>;
