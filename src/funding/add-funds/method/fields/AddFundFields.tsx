/*
 * Turns the content list of one step into views, in list order. The map in AddFundFields hands
 * each field to renderField together with the whole props, so a field brings its own texts and
 * styles while the currency, the portfolio and the callbacks come from the page. Nothing is held
 * in state here: a currency choice or a copy goes straight up through the callbacks.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { AddFundRow } from '@/funding/add-funds/method/rows/AddFundRow';
import { AusBankWarning } from '@/funding/add-funds/method/rows/AusBankWarning';
import type { FundMethodField, FundMethodStep } from '@/funding/add-funds/method/tables/records';
import type { Portfolio } from '@/store/portfolio/records';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { AddFundBanner } from './AddFundBanner';
import { CurrencyInput } from './CurrencyInput';
import { RefGuide } from './RefGuide';

const testIds = addPackage({
  text: 'text_field',
  fundRow: 'fund_row_field',
  radio: 'radio_field',
});

/** As the analytics know them; any other field goes by its key. */
const FIELD_NAMES: Partial<Record<string, string>> = {
  name: 'account_name',
  accountNumber: 'accountNumber',
  swift: 'swift_or_bic_code',
  bsb: 'bsb_code',
  address: 'address',
};

export interface AddFundFieldsProps {
  stepData: FundMethodStep;
  currency: Currency;
  currencies: readonly Currency[];
  portfolio?: Portfolio;
  portfolioType?: string;
  onCurrencyChange: (currency: Currency) => void;
  onCopy: (fieldName: string) => void;
}

/** The items of one step. */
export function AddFundFields(props: AddFundFieldsProps) {
  // A field without a key goes by its componentType, so two keyless fields of one type in a step
  // would clash as React keys.
  return props.stepData.content.map((field) => (
    <Fragment key={field.key ?? field.componentType}>{renderField(field, props)}</Fragment>
  ));
}

function renderField(field: FundMethodField, page: AddFundFieldsProps) {
  // There is no default case: a componentType that isn't listed gives undefined, and its Fragment
  // stays empty. A new type of field needs a case here.
  switch (field.componentType) {
    case 'currencyRadioInput':
      return (
        <View style={field.style}>
          <CurrencyInput
            label={field.label}
            value={page.currency}
            activeCurrencies={page.currencies}
            testID={testIds.radio}
            onClick={page.onCurrencyChange}
          />
          {field.helperText && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {field.helperText}
            </ZUITextView>
          )}
        </View>
      );
    case 'text':
      return (
        <ZUITextView
          variant={field.variant}
          color={field.color ?? 'B01'}
          testID={testIds.text}
          style={field.style}
        >
          {field.children}
        </ZUITextView>
      );
    // onCopy gets the analytics name and not the value: the key 'bsb' is reported as 'bsb_code',
    // while a key that FIELD_NAMES lacks is reported as it is. Without a portfolio, id and status
    // are undefined.
    case 'addFundRow':
      return (
        <AddFundRow
          label={field.label}
          value={field.value}
          multiline={field.multiline}
          showMarginTop={field.showMarginTop}
          currency={page.currency}
          id={page.portfolio?.id}
          type={page.portfolioType}
          status={page.portfolio?.status}
          testID={testIds.fundRow}
          onClick={() => page.onCopy(FIELD_NAMES[field.key] ?? field.key)}
        />
      );
    case 'banner':
      return <AddFundBanner type={field.type} message={field.message} />;
    case 'refGuide':
      return <RefGuide showHeading />;
    case 'ausWarning':
      return <AusBankWarning />;
  }
}
