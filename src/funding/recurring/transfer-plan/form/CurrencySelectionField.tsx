import { type StyleProp, type TextStyle, View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { CurrencyFlags } from '@/constants/trade';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { transferPlanFormTestIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { getActiveCurrencyRadioOptions } from '@/localisation/amounts';
import { ZelSegmentedControl } from '@/ui/controls/ZelSegmentedControl';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';

interface CurrencySelectionFieldProps {
  label: string;
  value: Currency;
  activeCurrencies: readonly Currency[];
  onClick: (currency: Currency) => void;
  captionStyle?: StyleProp<TextStyle>;
}

export function CurrencySelectionField({
  label,
  value,
  activeCurrencies,
  onClick,
  captionStyle,
}: CurrencySelectionFieldProps) {
  const page = usePageStyles();
  const buttons = getActiveCurrencyRadioOptions(activeCurrencies).map((option) => ({
    label: option.label,
    labelComponent: (
      <View style={[page.row, page.group]}>
        <ZUIIcon source={roundFlags[CurrencyFlags[option.value]]} size={12} />
        <TextView variant="Body-Bolder-Md">{option.label}</TextView>
      </View>
    ),
  }));
  return (
    <View style={page.group} testID={transferPlanFormTestIDs.CURRENCY_BTN}>
      <TextView variant="LabelCaps-Bolder-Md" color="materialOnSurfaceVariant" style={captionStyle}>
        {label}
      </TextView>
      <ZelSegmentedControl
        buttons={buttons}
        selectedIndex={activeCurrencies.indexOf(value)}
        onPress={(index) => onClick(activeCurrencies[index] ?? value)}
      />
    </View>
  );
}
