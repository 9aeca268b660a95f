import { type AnyObjectSchema, boolean, object, string } from 'yup';

import {
  BSB,
  countryOfBank,
  digitsAt,
  isAccountNumber,
  isOtherBank,
  type PlacedAccount,
  SWIFT_CODE,
} from '@/constants/accountNumbers';
import { COUNTRIES, type Country } from '@/constants/countries';
import { withoutSeparators } from '@/constants/identityNumbers';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';
import { getBankTitle } from '@/shared/funding/describeBank';
import { FundSource } from '@/store/portfolio/constants';

import { type BankFormValues, getInitialValues } from './bankValues';

type Errors = Translations['errors'];
interface ErrorTexts extends Pick<Errors, 'required_text' | 'bank_form'> {
  withdraw_funds: Pick<Errors['withdraw_funds'], 'invalidSwift'>;
}

/**
 * The rules of both bank forms, for a bank account or for one of the retirement scheme. An account that is `saved`
 * stays right: money has gone there.
 */
export function getValidationSchema(
  { required_text, bank_form, withdraw_funds }: ErrorTexts,
  country: Country,
  isSrsFlow = false,
  saved: BankFormValues = getInitialValues(),
): AnyObjectSchema {
  const needed = string().trim().required(required_text);
  const numberOf = (place: (values: BankFormValues) => PlacedAccount) =>
    string()
      .test('number', (value, { parent, createError }) => {
        const account = place(parent as BankFormValues);
        const { accountNumber, bankName } = place(saved);
        const isSaved = account.accountNumber === accountNumber && account.bankName === bankName;
        if (!value || isSaved || isAccountNumber(account, country)) return true;
        const digits = digitsAt(account)?.join('–');
        const message = digits
          ? interpolate(bank_form.account_digits_text, {
              bank: getBankTitle(parent as BankFormValues),
              digits,
            })
          : bank_form.account_number_text;
        return createError({ message });
      })
      .required(required_text);

  if (isSrsFlow)
    return object({
      accountHolder: needed,
      bankNameSrs: needed,
      accountNumberSrs: numberOf(({ accountNumberSrs, bankNameSrs }) => ({
        accountNumber: accountNumberSrs,
        bankName: bankNameSrs,
        fundSource: FundSource.SRS,
      })),
    });
  return object({
    accountHolder: needed,
    bankName: needed,
    bankAccountName: string().when('bankName', ([bank], rule) =>
      isOtherBank(String(bank)) ? needed : rule,
    ),
    swiftCode: string().when('bankName', ([bank], rule) => {
      if (country !== COUNTRIES.SG && !isOtherBank(String(bank))) return rule;
      // Small banks in Australia have none: the BSB says which one it is.
      return (country === COUNTRIES.AU ? rule : needed).test(
        'swift',
        withdraw_funds.invalidSwift,
        (code = '') => code === '' || SWIFT_CODE.test(withoutSeparators(code)),
      );
    }),
    bsbCode: string().when('swiftCode', ([code]: string[], rule) => {
      if (country !== COUNTRIES.AU) return rule;
      // Banks abroad have none, but one that was typed is sent along.
      const isAbroad = countryOfBank(withoutSeparators(code ?? ''), country) !== country;
      const message = bank_form.bsb_code_text;
      return (isAbroad ? rule : needed).matches(BSB, { message, excludeEmptyString: true });
    }),
    accountNumber: numberOf(({ accountNumber, bankName, swiftCode }) => ({
      accountNumber,
      bankName,
      swiftCode: withoutSeparators(swiftCode),
    })),
    declaration: boolean().oneOf([true], required_text),
  });
}
