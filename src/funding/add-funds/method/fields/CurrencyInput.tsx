/*
 * Offers a set of currencies as radio rows under a visible label. The choice isn't kept here: the
 * row whose code equals `value` is marked, and a press only reports its code, so the mark moves
 * once the parent passes the new value.
 */
import { type StyleProp, type TextStyle } from 'react-native';

import type { Currency } from '@/constants/countries';
import { getActiveCurrencyRadioOptions } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUITextView } from '@/ui/text/ZUITextView';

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
  // Row titles are looked up by currency code in the translations.
  const { currencies } = useTranslations();
  // The label is given twice, as the name of the group and as the text above the rows.
  return (
    <RadioGroup aria-label={label}>
      <ZUITextView variant="Sub3-Semi" color="B01" style={captionStyle}>
        {label}
      </ZUITextView>
      {getActiveCurrencyRadioOptions(activeCurrencies).map(({ value: code }) => (
        <RadioRow
          key={code}
          look="line"
          title={currencies[code]}
          isSelected={code === value}
          testID={testID}
          onPress={() => onClick(code)}
        />
      ))}
    </RadioGroup>
  );
}
