import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { wealthCatalogue as singapore } from '@/localisation/tables/en-sg/wealth-catalogue';
import type { Changes } from '@/localisation/tables/texts';

const usp = {
  equityAllocation: '100% 純股票配置',
  noMinLockup: '無鎖定年期及最低餘額要求',
  focus: '重點投資科技股',
  balancedRisk: '均衡風險回報率',
  higher: '較高比重配置於股票',
  no_lockup_text: '無最低餘額要求或鎖定期，助你靈活調配資金',
  stable_returns_text: '非常低風險',
  maximum_return_text: '不設金額上限，每天賺取回報，助你將回報最大化',
  trailer_fee_rebate_text: '不收取管理費或佣金',
  invest_innovation: '投資創新科技',
  invest_do_good: '透過投資，為世界出一分力',
  invest_healthcare: '投資醫療未來',
  invest_china: '把握新中國經濟機遇',
  personalize_liking: '切合你的個人偏好',
  auto_rebalancing: '進行自動調倉、股息再投資',
  no_brokerage_no_lockin: '不設經紀佣金、最低投資額及鎖定年期',
  diPortfolio: '直接投資環球組合',
  focusOnTech: '重點投資科技及中國股票',
  noBrokerage: '毋需另外開立證券戶口',
  invest_hkma: '香港領先銀行的定期存款',
  new_income_stream_text: '為你創造被動收入，月月有息收',
  lowerMonthlyPayout: '較低風險，享受每月港元派息',
  higherMonthlyPayout: '每月港元派息率較高，亦可享受潛在資本增值',
  // A label of the English tables only.
  noLockup: undefined,
};

const cash = [
  usp.no_lockup_text,
  usp.stable_returns_text,
  usp.maximum_return_text,
  usp.trailer_fee_rebate_text,
];
const theme = (claim: string) => [
  claim,
  usp.personalize_liking,
  usp.auto_rebalancing,
  usp.no_brokerage_no_lockin,
];

export const wealthCatalogue = {
  register: { explorePortfolio: '探索 Ovra 投資組合' },
  select_portfolio_usp: usp,
  portfolio_usps: {
    [PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK]: [
      '投資超過5,000隻股票，100%投資於股票市場',
      usp.noMinLockup,
      usp.equityAllocation,
    ],
    [PORTFOLIO_TYPES.CORE_DEFENSIVE_HK]: ['持續的回報', usp.focus, usp.noMinLockup],
    [PORTFOLIO_TYPES.CORE_BALANCED_HK]: ['均衡的風險回報比率', usp.focus, usp.noMinLockup],
    [PORTFOLIO_TYPES.CORE_GROWTH_HK]: ['較高的股票配置比重', usp.focus, usp.noMinLockup],
    [PORTFOLIO_TYPES.PLOVA_HK_USD]: cash,
    [PORTFOLIO_TYPES.PLOVA_HK_HKD]: cash,
    [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK]: theme(usp.invest_innovation),
    [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK]: theme(usp.invest_do_good),
    [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK]: theme(usp.invest_healthcare),
    [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK]: theme(usp.invest_china),
  },
} satisfies Changes<typeof singapore>;
