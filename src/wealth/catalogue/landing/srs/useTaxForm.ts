/*
 * Supplies the calculator's starting values and its validation, plus the helpers that print
 * amounts. The residency links the two: it starts from the customer's stored status and picks the
 * cap that the contribution is checked against.
 */
import { object, string } from 'yup';

import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { isForeigner } from '@/shared/onboarding/regions';
import { useAppSelector } from '@/store/hooks';
import { getResidentialStatus } from '@/store/user/onboardingSelectors';

import { amountOf, SRS_CAPS, type SrsResidency, type TaxInputs } from './calculateTaxSavings';

export interface TaxForm extends TaxInputs {
  residency: SrsResidency;
}

/**
 * Strings with commas, as if typed. For a citizen this example saves 1,521.
 */
export const EXAMPLE: TaxInputs = { income: '90,000', contribution: '15,300' };

/** An estimate needs no cents. */
export const inWholeDollars = (amount: number) => formatNumberWithCommas(Math.round(amount));
export const withSign = (amount: number) => currencySign.SGD + inWholeDollars(amount);

/** The calculator's rules. It starts on the example, with the customer's own status. */
export function useTaxForm() {
  const texts = useTranslations().srs_screen.calculator_section;
  const status = useAppSelector(getResidentialStatus);
  const initialValues: TaxForm = {
    ...EXAMPLE,
    residency: isForeigner(status) ? 'foreigner' : 'citizen',
  };
  const validations = object({
    income: string().required(texts.required_error),
    contribution: string()
      .required(texts.required_error)
      .test((typed, { parent, createError }) => {
        // `parent` holds the sibling fields, so the cap follows the residency now chosen in the
        // form, not the stored one.
        const { income, residency } = parent as TaxForm;
        const cap = SRS_CAPS[residency];
        // The cap is checked before the income, so a contribution that breaks both rules gets the
        // cap's message. A citizen's 20,000 fails with S$15,300 in the text; a foreigner's passes
        // on.
        if (amountOf(typed) > cap) {
          const message = interpolate(texts.above_cap_error, { amount: withSign(cap) });
          return createError({ message });
        }
        // An empty income is left to its own required rule. With an income of 10,000, a
        // contribution of 12,000 fails and 10,000 still passes.
        const isCovered = !income || amountOf(typed) <= amountOf(income);
        return isCovered || createError({ message: texts.above_income_error });
      }),
  });
  return { initialValues, validations };
}
