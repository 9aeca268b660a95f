import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { CurrencyFlags } from '@/constants/trade';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { CurrencyChip } from '@/funding/withdrawals/brokerage/CurrencyChip';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AmountFieldProps {
  label: string;
  currency: Currency;
  value: string;
  error?: string;
  onChange: (text: string) => void;
  onBlur: () => void;
  onCurrencyPress: () => void;
  currencyTestID: string;
  inputTestID: string;
}

/** Money has no more decimals than these. */
const TOO_LONG = /\.\d{3}/;

/** One side of the conversion: a currency and an amount of it. */
export function AmountField({
  label,
  currency,
  value,
  error,
  onChange,
  onBlur,
  onCurrencyPress,
  currencyTestID,
  inputTestID,
}: AmountFieldProps) {
  const styles = useStyles();
  const texts = useActTranslations().convert_currency_screen;
  return (
    <View style={styles.field}>
      <ZUITextView variant="Caption1-Semi" color="B03">
        {label}
      </ZUITextView>
      <View style={styles.row}>
        <CurrencyChip
          text={currency}
          aria-label={`${label}: ${currency}`}
          flag={roundFlags[CurrencyFlags[currency]]}
          testID={currencyTestID}
          onPress={onCurrencyPress}
        />
        <ZUIFormTextInput
          aria-label={interpolate(texts.amount_label, { currency })}
          inputMode="decimal"
          placeholder="0.00"
          value={value}
          error={error}
          containerStyle={styles.input}
          testID={inputTestID}
          onBlur={onBlur}
          onChange={(text) => {
            if (!TOO_LONG.test(text)) onChange(text);
          }}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { gap: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s2 },
  input: { flex: 1 },
}));
