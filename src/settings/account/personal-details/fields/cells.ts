import { EMPLOYMENT_TYPE } from '@/constants/onboarding';
import { DATE_FORMAT, DATE_FORMAT_INPUT, format } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

import type { Cell, FieldSources } from './fields.types';
import { getSourceOfWealthValue } from './getSourceOfWealthValue';

type Options = readonly { label: string; value: string }[];

export const cell = (label: string, value?: string, visible = true): Cell => ({
  label,
  value,
  visible,
});

/** In the customer's language. What isn't offered any more stays as it is stored. */
export const labelOf = (options: Options, stored?: string) =>
  options.find(({ value }) => value === stored)?.label ?? stored;

/** Whether the home is in the region itself. The address names its country in the customer's language. */
export const livesInRegion = ({ userDetails: { country }, countries, countryName }: FieldSources) =>
  country === countryName || country === labelOf(countries, countryName);

/** A day as forms hold it. */
export function readDay(typed?: string) {
  const day = dayjs(typed, DATE_FORMAT_INPUT, true);
  return day.isValid() ? format(day, DATE_FORMAT) : typed;
}

/** What all regions ask about a customer's work and means. */
export function getMeans({
  labels,
  userDetails: details,
  personal_detail_emp_screen: { employment_options: options },
  currency,
  occupations,
  sectors,
}: FieldSources) {
  const texts = labels.personal_detail_emp_screen;
  const { EMPLOYED, SELF_EMPLOYED } = EMPLOYMENT_TYPE;
  const hasJob = [EMPLOYED, SELF_EMPLOYED].some((status) => status === details.employmentStatus);
  const amount = (label: string, value?: string) => cell(`${label} (${currency})`, value);
  const sources = getSourceOfWealthValue(
    details.sourceOfWealth,
    options.source_of_wealth_options_list,
  );
  return {
    status: cell(
      texts.employment_status_text,
      labelOf(options.employment_status_options_list, details.employmentStatus),
    ),
    occupation: cell(texts.occupation_text, labelOf(occupations, details.occupation), hasJob),
    employer: cell(texts.name_of_employer_text, details.employer, hasJob),
    sector: cell(texts.employment_sector_text, labelOf(sectors, details.employmentSector), hasJob),
    address: cell(texts.address_of_employer_text, details.employerAddress, hasJob),
    position: cell(texts.position_text, details.employmentPosition, hasJob),
    income: amount(
      texts.annual_income_text,
      labelOf(options.annual_income_options_list, details.annualIncome),
    ),
    assets: amount(
      texts.liquid_assets_text,
      labelOf(
        options.total_info_worth_options_list,
        details.netLiquidAsset ?? details.totalInfoWorth,
      ),
    ),
    sources: cell(texts.source_of_wealth_text, sources),
    otherSource: cell(
      texts.other_source_of_wealth_text,
      details.otherSourceOfWealth,
      Boolean(details.otherSourceOfWealth),
    ),
  };
}
