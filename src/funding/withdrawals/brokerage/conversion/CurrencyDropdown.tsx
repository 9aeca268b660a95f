import type { Currency } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { CURRENCY_FULL_NAME_WITH_SIGN } from '@/localisation/currencySigns';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { CurrencyDropdownEnum } from './constants';
import { convertCurrencyContainerTestIDs } from './testIds';

interface CurrencyOption {
  value: Currency;
}

interface CurrencyDropdownProps {
  /** Which picker is open; the empty text for none. */
  currencySelectDropdown: CurrencyDropdownEnum | '';
  setCurrencySelectDropdown: (dropdown: CurrencyDropdownEnum | '') => void;
  selectedFromCurrency: Currency;
  selectedToCurrency: Currency;
  setSelectedFromCurrency: (currency: Currency) => void;
  setSelectedToCurrency: (currency: Currency) => void;
  allCurrencies: readonly CurrencyOption[];
  allowedToCurrencies: readonly CurrencyOption[];
  testID?: string;
}

/** The choice of the currency that is given, or of the one that is bought. */
export function CurrencyDropdown({
  currencySelectDropdown,
  setCurrencySelectDropdown,
  selectedFromCurrency,
  selectedToCurrency,
  setSelectedFromCurrency,
  setSelectedToCurrency,
  allCurrencies,
  allowedToCurrencies,
  testID,
}: CurrencyDropdownProps) {
  const { appCountry, appLanguage, strings } = useLocale();
  const texts = strings.at.convert_currency_screen;
  const names = CURRENCY_FULL_NAME_WITH_SIGN[appLanguage][appCountry];
  const picker =
    currencySelectDropdown === CurrencyDropdownEnum.TO
      ? {
          title: texts.to_label,
          currencies: allowedToCurrencies,
          selected: selectedToCurrency,
          select: setSelectedToCurrency,
        }
      : {
          title: texts.from_label,
          currencies: allCurrencies,
          selected: selectedFromCurrency,
          select: setSelectedFromCurrency,
        };
  const close = () => setCurrencySelectDropdown('');
  return (
    <ZUIBottomSheetModal
      isVisible={currencySelectDropdown !== ''}
      title={picker.title}
      titleTextVariant="Price4-Reg"
      testID={testID}
      onDismiss={close}
    >
      <RadioGroup aria-label={picker.title}>
        {picker.currencies.map(({ value }) => (
          <RadioRow
            key={value}
            title={value}
            caption={names?.[value]}
            isSelected={value === picker.selected}
            testID={convertCurrencyContainerTestIDs.CURRENCY_DROPDOWN_BTN}
            onPress={() => {
              picker.select(value);
              close();
            }}
          />
        ))}
      </RadioGroup>
    </ZUIBottomSheetModal>
  );
}
