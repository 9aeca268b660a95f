import { View } from 'react-native';

import { HTML_TAG } from '@/constants/markup';
import type { ExchangeEnum, StockCurrencyEnum } from '@/constants/trade';
import { TextInput } from '@/forms-charts/form/adapters/TextInputAdapter';
import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { currencySign } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { BuyingPowerSection } from '@/trade/orders/entry/form/BuyingPowerSection';
import { Divider } from '@/ui/surfaces/Divider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({ EDIT_INPUT: 'edit_input' });

/** The field takes an icon, so each sign is one. */
const SIGNS: Partial<Record<string, IconComponent>> = Object.fromEntries(
  Object.entries(currencySign).map(([currency, sign]) => [
    currency,
    ({ style }: IconProps) => (
      <View style={style}>
        <ZUITextView variant="Sub3-Semi">{sign}</ZUITextView>
      </View>
    ),
  ]),
);

interface EditInputFieldProps {
  strings: { edit_note: string };
  fieldValue: string;
  handleTextOnChange: (text: string) => void;
  handleOnFocus: () => void;
  showError: boolean;
  /** The message; its markup isn't shown. */
  errorType?: string;
  currency: StockCurrencyEnum;
  country: ExchangeEnum;
  infoText?: string;
}

/** An amount above the customer's buying power. Checking it is the caller's job. */
export function EditInputField({
  strings,
  fieldValue,
  handleTextOnChange,
  handleOnFocus,
  showError,
  errorType = '',
  currency,
  country,
  infoText,
}: EditInputFieldProps) {
  const { spacing } = useTheme();
  const texts = useActTranslations().stock_details_screen.my_investments_section;
  return (
    <View style={{ gap: spacing.s2 }}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {strings.edit_note}
      </ZUITextView>
      <TextInput
        mode="outlined"
        theme="at"
        label={texts.value_text}
        keyboardType="decimal-pad"
        returnKeyType="done"
        value={fieldValue}
        error={showError ? errorType.replace(HTML_TAG, '') : ''}
        icon={SIGNS[currency]}
        testID={testIDs.EDIT_INPUT}
        onChangeText={handleTextOnChange}
        onFocus={handleOnFocus}
      />
      {!!infoText && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {infoText}
        </ZUITextView>
      )}
      <Divider thickness={0.5} marginVertical={spacing.s2} />
      <BuyingPowerSection stockCountry={country} currency={currency} />
    </View>
  );
}
