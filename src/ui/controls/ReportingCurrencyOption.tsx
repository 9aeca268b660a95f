/*
 * Shows one wallet currency as a radio row, with the code as title and the translated name as
 * caption. The caller keeps the selection.
 */
import type { WalletCurrencyEnum } from '@/constants/trade';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { addPackage } from '@/ui/testIds';

import { RadioRow } from './RadioRow';

/**
 * `testID` replaces only the container's id. The label's id is the same in each option, so in a
 * list it has to be looked up within its row.
 */
const testIDs = addPackage({
  CONTAINER: 'reporting_currency_option',
  LABEL: 'reporting_currency_option_label',
});

interface ReportingCurrencyOptionProps {
  value: WalletCurrencyEnum;
  isSelected: boolean;
  onSelect: (value: WalletCurrencyEnum) => void;
  disabled?: boolean;
  /**
   * For the border of the radio button, not of the row.
   */
  optionBorderWidth?: number;
  testID?: string;
}

/** A currency by its code and its name. */
export function ReportingCurrencyOption({
  value,
  isSelected,
  onSelect,
  disabled,
  optionBorderWidth,
  testID = testIDs.CONTAINER,
}: ReportingCurrencyOptionProps) {
  const { currencies } = useTranslations().brand_refresh.general;
  return (
    <RadioRow
      title={value}
      caption={interpolate(currencies[value], { currencySign: getCurrencySymbol(value) })}
      isSelected={isSelected}
      disabled={disabled}
      testID={testID}
      titleTestID={testIDs.LABEL}
      radioProps={{ borderWidth: optionBorderWidth }}
      onPress={() => {
        // A press on the selected currency is dropped, so `onSelect` stands for a real change.
        if (!isSelected) onSelect(value);
      }}
    />
  );
}
