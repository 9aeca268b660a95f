/*
 * Passes a currency choice on to the shared RadioInput, laid out in a row.
 */
import type { Currency } from '@/constants/countries';
import { RadioInput } from '@/forms-charts/form/adapters/RadioInputAdapter';
import { getActiveCurrencyRadioOptions } from '@/localisation/amounts';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

interface CurrencyInputProps {
  label?: string;
  value: Currency;
  activeCurrencies: readonly Currency[];
  onClick: (currency: Currency) => void;
  theme?: AppSupportedThemes;
}

/** The currency choice of the older screens. */
export function CurrencyInput({
  label,
  value,
  activeCurrencies,
  onClick,
  theme = 'dark',
}: CurrencyInputProps) {
  // The theme becomes a yes or no: without one it is dark, and any value other than 'dark' counts
  // as light. The selection stays with the parent, which gets it through onClick.
  return (
    <RadioInput
      label={label}
      value={value}
      options={getActiveCurrencyRadioOptions(activeCurrencies)}
      direction="row"
      isThemeDark={theme === 'dark'}
      onChange={onClick}
    />
  );
}
