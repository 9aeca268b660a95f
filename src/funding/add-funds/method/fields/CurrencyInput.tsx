import { type StyleProp, type TextStyle, View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { getActiveCurrencyRadioOptions } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CurrencyInputProps {
  label: string;
  value: Currency;
  activeCurrencies: readonly Currency[];
  /** Also for the one that is chosen already. */
  onClick: (currency: Currency) => void;
  captionStyle?: StyleProp<TextStyle>;
  /** Of every row. */
  testID?: string;
}

export function CurrencyInput({
  label,
  value,
  activeCurrencies,
  onClick,
  captionStyle,
  testID,
}: CurrencyInputProps) {
  const styles = useStyles();
  const { currencies } = useTranslations();
  return (
    <View role="radiogroup" aria-label={label} {...arrowKeys('radio')}>
      <ZUITextView variant="Sub3-Semi" color="B01" style={captionStyle}>
        {label}
      </ZUITextView>
      {getActiveCurrencyRadioOptions(activeCurrencies).map(({ value: code }) => (
        <AnimatedRipple
          key={code}
          role="radio"
          aria-label={currencies[code]}
          aria-checked={code === value}
          scaleOnPress={false}
          throttleTime={0}
          testID={testID}
          style={styles.row}
          onPress={() => onClick(code)}
        >
          <ZUIRadioButton value={code} status={code === value ? 'checked' : 'unchecked'} />
          <ZUITextView variant="Body2-Reg" color="B01">
            {currencies[code]}
          </ZUITextView>
        </AnimatedRipple>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
}));
