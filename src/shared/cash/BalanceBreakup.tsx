/*
 * Lists a cash balance by currency, then the exchange rates, the total, the reserved amount and
 * the buying power. `getBalanceParts` merges the two splits into one record per currency, and
 * these records feed both the sections and, without the reporting currency, the rates. Amounts are
 * formatted here, apart from the buying power, which is shown as it comes. The component adds
 * nothing up, so the total agrees with the sections only if the caller's figures do.
 */
import { View } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import { StockCurrencyEnum } from '@/constants/trade';
import { CURRENCY_TO_EXCHANGE_MAP } from '@/constants/transfers';
import { CountryFlag } from '@/forms-charts/icons/CountryFlag';
import { formatCurrencyAmount, truncateExactDecimals } from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { CURRENCY_FULL_NAME_WITH_SIGN } from '@/localisation/currencySigns';
import type { ConversionRates } from '@/store/trade-account/fxRates';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { getBalanceParts } from './balanceParts';
import { cashBalanceModalTestIds as testIds } from './testIds';

interface BalanceBreakupProps {
  /** Unsettled cash buys, but can't be withdrawn: only the cash balance tells the two apart. */
  balanceType: 'cashBalance' | 'buyingPower';
  /**
   * Looked up by pairs written as `(USD, SGD)`: the held currency first, then the reporting one,
   * with a space after the comma. A key in another form isn't found.
   */
  conversionRates: ConversionRates;
  reportingCurrency: string;
  /**
   * In the reporting currency, like the reserved balance; the amounts in the two splits below are
   * in the currency of their key.
   */
  totalBalance: string;
  /** Written out, since an order counts it in its own currency */
  buyingPower?: string;
  /** What isn't part of the total, since orders need it. */
  reservedBalance?: string;
  totalBalanceSplit: Record<string, string>;
  withdrawableBalanceSplit: Record<string, string>;
  onDismiss: () => void;
  /** The way to the interest on idle cash, where there is any. */
  interestLink?: { text: string; onPress: () => void };
}

/** An amount of cash by the currencies that it is held in. */
export function BalanceBreakup({
  balanceType,
  conversionRates,
  reportingCurrency,
  totalBalance,
  buyingPower,
  reservedBalance,
  totalBalanceSplit,
  withdrawableBalanceSplit,
  onDismiss,
  interestLink,
}: BalanceBreakupProps) {
  const styles = useStyles();
  const split = useSplit();
  const { strings, appCountry, appLanguage } = useLocale();
  const { cash_balance_modal: texts, buying_power_modal } = strings.at;
  // The names depend on language and country. Where that pair has no table, or the table lacks a
  // currency, the section falls back to the currency's code.
  const names = CURRENCY_FULL_NAME_WITH_SIGN[appLanguage][appCountry];
  // The enum's values are the candidates, and the records that come back decide which sections are
  // drawn.
  const parts = getBalanceParts(
    Object.values(StockCurrencyEnum),
    totalBalanceSplit,
    withdrawableBalanceSplit,
    reportingCurrency,
  );
  // The reporting currency needs no rate against itself. If it is the only one held, this list is
  // empty and the whole section of rates goes, heading included.
  const foreign = parts.filter(({ currency }) => currency !== reportingCurrency);
  // The settled and unsettled lines are written as tuples of label, amount and test id; `as const`
  // keeps each position's own type, and the test id doubles as the key. They appear for
  // `cashBalance` alone. The reserved line needs an amount above zero, so '0' or a missing value
  // draws nothing.
  return (
    <View style={styles.content}>
      {parts.map(({ currency, total, settled, unsettled }) => (
        <View key={currency} testID={testIds.EXCHANGE_SECTION} style={styles.section}>
          <View testID={testIds.EXCHANGE_BALANCE} style={styles.row}>
            <CountryFlag code={CURRENCY_TO_EXCHANGE_MAP[currency]} />
            <View style={split.row}>
              <ZUITextView variant="Sub3-Semi" testID={testIds.EXCHANGE_TITLE} style={split.start}>
                {names?.[currency] ?? currency}
              </ZUITextView>
              <ZUITextView
                variant="Sub3-Semi"
                testID={testIds.EXCHANGE_BALANCE_VALUE}
                style={styles.figure}
              >
                {formatCurrencyAmount(total, currency)}
              </ZUITextView>
            </View>
          </View>
          {balanceType === 'cashBalance' &&
            (
              [
                [texts.settled_text, settled, testIds.SETTLED_EXCHANGE_BALANCE],
                [texts.unsettled_text, unsettled, testIds.UNSETTLED_EXCHANGE_BALANCE],
              ] as const
            ).map(([label, amount, testID]) => (
              <Line
                key={testID}
                label={label}
                value={formatCurrencyAmount(amount, currency)}
                testID={testID}
              />
            ))}
        </View>
      ))}
      {foreign.length > 0 && (
        <View testID={testIds.FX_SECTION} style={styles.section}>
          <ZUITextView variant="Caption1-Semi">{texts.conversion_rates_text}</ZUITextView>
          {foreign.map(({ currency }) => {
            // For USD held and SGD reported this looks up `(USD, SGD)`, and the line sets `1 USD`
            // against the rate followed by `SGD`. Where `toDecimal` yields nothing, that
            // currency's line is left out while the heading and the other rates stay.
            const rate = toDecimal(conversionRates[`(${currency}, ${reportingCurrency})`]);
            return (
              rate && (
                <Line
                  key={currency}
                  label={`1 ${currency}`}
                  value={`${truncateExactDecimals(rate, NO_OF_DECIMAL.FX_RATE)} ${reportingCurrency}`}
                />
              )
            );
          })}
        </View>
      )}
      <ZUIDivider color="B05" />
      <View style={split.row}>
        <ZUITextView variant="Sub3-Semi" style={split.start}>
          {texts.total_text}
        </ZUITextView>
        <ZUITextView variant="Price4-Reg" testID={testIds.TOTAL_VALUE} style={styles.figure}>
          {formatCurrencyAmount(totalBalance, reportingCurrency)}
        </ZUITextView>
      </View>
      {toDecimal(reservedBalance)?.gt(0) && (
        <Line
          label={texts.reserved_text}
          value={formatCurrencyAmount(reservedBalance, reportingCurrency)}
        />
      )}
      <View style={styles.section}>
        <View style={split.row}>
          <ZUITextView variant="Caption1-Semi" style={split.start}>
            {buying_power_modal.title_text}
          </ZUITextView>
          <ZUITextView variant="Caption1-Semi" style={styles.figure}>
            {buyingPower}
          </ZUITextView>
        </View>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {buying_power_modal.reserve_text}
        </ZUITextView>
      </View>
      {interestLink && (
        <ZUITextButton onPress={interestLink.onPress}>{interestLink.text}</ZUITextButton>
      )}
      <ZUIButton testID={testIds.CLOSE_CTA} onPress={onDismiss}>
        {strings.general.close_cta}
      </ZUIButton>
    </View>
  );
}

/**
 * One row with the label at the start and the amount at the end, for settled, unsettled, reserved
 * and rate figures. The test id goes on the value and not on the row, so a test that finds it
 * reads the amount itself.
 */
function Line({ label, value, testID }: { label: string; value: string; testID?: string }) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <View style={split.row}>
      <ZUITextView variant="Caption1-Reg" color="B03" style={split.start}>
        {label}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testID} style={styles.figure}>
        {value}
      </ZUITextView>
    </View>
  );
}

/**
 * `figure` is shared by the large amounts and the small lines, so that they all end at the same
 * right edge. The font's figure settings are spread last and would override an alignment set
 * before them.
 */
const useStyles = makeStyles(({ fonts, spacing }) => ({
  content: { gap: spacing.s4 },
  section: { gap: spacing.s1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  figure: { textAlign: 'right', ...fonts.figures },
}));
