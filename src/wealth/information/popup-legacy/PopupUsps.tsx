/*
 * Lists a portfolio's selling points, each as an icon beside its text. The points come from a
 * shared hook by portfolio type, their icons from the table here by key, and the theme colours
 * both.
 */
import { View } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import * as icons from '@/wealth/catalogue/usp-icons/uspIcons';
import { type UspKey, useSellingPoints } from '@/wealth/information/popup/shared/useSellingPoints';

import { POPUP_THEMES, type PopupTheme } from './popupThemes';

/**
 * Each row is an icon followed by the keys that use it. Rows are searched from the top, so a key
 * entered twice would take the icon of its first row.
 */
const ICONS: readonly (readonly [IconComponent, ...UspKey[]])[] = [
  [icons.ic_hands_care, 'invest_do_good', 'invest_healthcare', 'portfolio_with_protection'],
  [icons.ic_accrual_of_returns, 'maximum_return_text', 'auto_rebalance_gains'],
  [icons.ic_rising_coin_stacks, 'attractive_dividend_text', 'higherMonthlyPayout'],
  [icons.ic_balanced_risk, 'balancedRisk', 'portfolio_with_buffer', 'lowerMonthlyPayout'],
  [icons.ic_consistent_returns, 'steadyReturns', 'attractive_stable_return_text'],
  [icons.ic_dividend_reinvestment, 'auto_rebalancing', 'automaticDividend', 'monthly_dividends'],
  [icons.ic_dollar_pouch, 'fundAccess', 'fraction_of_cost_text'],
  [icons.ic_equities, 'equity_100_stocks', 'equityAllocation', 'higherAllocation', 'higher'],
  [icons.ic_fee_rebates, 'feeRebates', 'trailer_fee_rebate_text'],
  [icons.ic_focus_on_tech_flag, 'invest_china'],
  [icons.ic_hk_monthly_payout, 'new_income_stream_text'],
  [icons.ic_gauge, 'propriety_risk_text', 'low_risk_investment_text', 'large_downside_moves'],
  [icons.ic_monthly_payout, 'monthyPayout'],
  [icons.ic_no_brokerage, 'no_brokerage_no_lockin'],
  [icons.ic_no_min_amount, 'no_min_amount'],
  [icons.ic_noMin, 'noMinBalance', 'no_min_withdraw'],
  [icons.ic_optimised_rate, 'rate_optimised', 'optimised_fd_rate'],
  [icons.ic_personalize_modal, 'personalise', 'personalize_liking'],
  [icons.ic_powered_by, 'poweredPimco', 'mas_regulated_text', 'invest_hkma'],
  [icons.ic_dollar_network, 'invest_innovation', 'diversifyInvestment', 'best_in_class'],
  [icons.ic_stategy, 'growth_optimised', 'captures_sp'],
  [icons.ic_theme_no_lock_ups, 'noMinLockup', 'noLockinPenality', 'flexibleLockup'],
  [icons.ic_office_buildings, 'track_iEdge_text'],
  [icons.ic_trailer_free_rebates, 'no_lockup_text'],
];

/**
 * Skips the icon in each row and searches the keys after it: 'invest_hkma' is found in the row of
 * ic_powered_by, which gives that icon. An absent or unlisted key falls back to ic_stable_returns,
 * so a new key works before it has a row of its own.
 */
const iconOf = (key?: UspKey) =>
  ICONS.find(([, ...keys]) => key && keys.includes(key))?.[0] ?? icons.ic_stable_returns;

/** What speaks for a portfolio, each point with its icon. */
export function PopupUsps({ type, theme }: { type: string; theme: PopupTheme }) {
  const points = useSellingPoints(type);
  const look = POPUP_THEMES[theme];
  return (
    <View role="list" style={styles.list}>
      {points.map(({ key, text }) => {
        // The capital letter matters: JSX takes a lower-case name for a built-in element rather
        // than for this variable.
        const Icon = iconOf(key);
        // The text is the React key, so two points of one portfolio must not read the same.
        return (
          <View key={text} role="listitem" style={styles.row}>
            <View style={styles.icon}>
              <Icon color={getColor(look.uspIcon)} />
            </View>
            <AppText variant="body2" color={look.caption} style={styles.text}>
              {text}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The icon box has a fixed size, so the texts line up however wide an icon is; flex lets a long
 * text wrap within the row.
 */
const styles = {
  list: { gap: spacing.xs, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  row: { flexDirection: 'row', gap: spacing.xs },
  icon: { width: 18, height: 20, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
} as const;
