import { type AnyObjectSchema, boolean, object, string } from 'yup';

import { COUNTRIES, type Country } from '@/constants/countries';
import { SRS_ACCOUNT_NUMBER_REGEX } from '@/constants/patterns';
import { SWIFT_CODE } from '@/funding/withdrawals/shared/validationSchema';
import type { Translations } from '@/localisation/strings';
import { isOtherBank } from '@/shared/funding/describeBank';

import { withoutSeparators } from './bankValues';

type Errors = Translations['errors'];
interface ErrorTexts extends Pick<Errors, 'required_text' | 'bank_form'> {
  withdraw_funds: Pick<Errors['withdraw_funds'], 'invalidSwift'>;
}

const LOCAL_NUMBER = /^\d{5,16}$/;
/** Abroad they hold letters too, and an IBAN has up to 34 characters. */
const FOREIGN_NUMBER = /^[a-z0-9]{5,34}$/i;
const BSB = /^\d{6}$/;

const isSrsBank = (key: unknown): key is keyof typeof SRS_ACCOUNT_NUMBER_REGEX =>
  String(key) in SRS_ACCOUNT_NUMBER_REGEX;

/** The rules of both bank forms, for a bank account or for one of the retirement scheme. */
export function getValidationSchema(
  { required_text, bank_form, withdraw_funds }: ErrorTexts,
  country: Country,
  isSrsFlow = false,
): AnyObjectSchema {
  const needed = string().trim().required(required_text);
  const numberLike = (pattern: RegExp) =>
    string()
      .test('number', bank_form.account_number_text, (value) =>
        pattern.test(withoutSeparators(value ?? '')),
      )
      .required(required_text);

  if (isSrsFlow)
    return object({
      accountHolder: needed,
      bankNameSrs: needed,
      accountNumberSrs: string().when('bankNameSrs', ([bank]) =>
        numberLike(isSrsBank(bank) ? SRS_ACCOUNT_NUMBER_REGEX[bank].regex : LOCAL_NUMBER),
      ),
    });
  return object({
    accountHolder: needed,
    bankName: needed,
    bankAccountName: string().when('bankName', ([bank], rule) =>
      isOtherBank(String(bank)) ? needed : rule,
    ),
    swiftCode: string().when('bankName', ([bank], rule) =>
      country === COUNTRIES.SG || isOtherBank(String(bank))
        ? needed.matches(SWIFT_CODE, withdraw_funds.invalidSwift)
        : rule,
    ),
    bsbCode: country === COUNTRIES.AU ? needed.matches(BSB, bank_form.bsb_code_text) : string(),
    accountNumber: string().when('bankName', ([bank]) =>
      numberLike(isOtherBank(String(bank)) ? FOREIGN_NUMBER : LOCAL_NUMBER),
    ),
    declaration: boolean().oneOf([true], required_text),
  });
}
