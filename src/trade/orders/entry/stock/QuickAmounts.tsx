import { View } from 'react-native';

import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

const ROUND_AMOUNTS = [100, 500, 1000, 2000, 5000];
const SHOWN = 3;

interface QuickAmountsProps {
  currency: string;
  /** What the smallest quantity costs. */
  min: number;
  /** The most that can be ordered, where that is known. */
  max?: number;
  value: string;
  onChange: (amount: string) => void;
  onMax: (amount: string) => void;
}

/** Amounts to take with one tap. */
export function QuickAmounts({ currency, min, max, value, onChange, onMax }: QuickAmountsProps) {
  const styles = useStyles();
  const { max_amount_cta } = useActTranslations().trade_screen;
  const amounts = ROUND_AMOUNTS.filter((amount) => amount >= min).slice(0, SHOWN);
  const choices = [
    ...amounts.map((amount) => ({
      amount,
      label: getCurrencySymbol(currency) + formatNumberWithCommas(amount),
      choose: onChange,
    })),
    ...(max ? [{ amount: max, label: max_amount_cta, choose: onMax }] : []),
  ];
  return (
    <View style={styles.row}>
      {choices.map(({ amount, label, choose }) => {
        const isChosen = toDecimal(value)?.eq(amount) ?? false;
        return (
          <AnimatedRipple
            key={label}
            role="button"
            aria-label={label}
            throttleTime={0}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => choose(String(amount))}
          >
            <ZUITextView
              variant={isChosen ? 'Caption1-Semi' : 'Caption1-Reg'}
              color={isChosen ? 'B07' : 'B01'}
              maxFontSizeMultiplier={textScaling.controlLabel}
            >
              {label}
            </ZUITextView>
          </AnimatedRipple>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.s2 },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: spacing.s2 + 2,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.B05,
  },
  chosen: { borderColor: colors.B07, backgroundColor: colors.primaryContainer },
}));
