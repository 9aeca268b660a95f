/*
 * Builds the input configurations for the personal and the employment section. Small presets for
 * select lists, countries, texts and digits are assigned to the field names; section then drops
 * names that aren't in shown and adds label, test id and visibility conditions. What remains is a
 * plain list for each section, and either list can come out empty.
 */
import type { FieldConfig } from '@/forms-charts/form/FastField';
import { SelectCountryDropdown } from '@/forms-charts/inputs/SelectCountryDropdown';
import type { Translations } from '@/localisation/strings';
import { srsDetailsTestIDs } from '@/shared/portfolios/srsTestIds';
import type { Option } from '@/ui/fields/options';

import { APPLIES, type FieldName, type ShownFields } from './detailFields';

type Input = Pick<FieldConfig, 'component'> & Record<string, unknown>;

/** The fields of the two sections, without those that the server doesn't ask for. */
export function getFormFields(strings: Translations, shown: ShownFields) {
  const { fields: labels, options, select_placeholder: placeholder } = strings.srs_add_funds_screen;
  const lists = strings.personal_detail_emp_screen.employment_options;

  // Options may carry booleans because DetailValues types the yes-or-no answers as booleans, not
  // strings.
  const select = (menuItems: readonly Option<string | boolean>[]): Input => ({
    component: 'zuiSelectBottomSheet',
    menuItems,
    placeholder,
  });
  const country: Input = { component: SelectCountryDropdown, showAllCountries: true, placeholder };
  const text: Input = { component: 'textZUI', maxLength: 100 };
  // inputMode asks for a numeric keyboard and doesn't reject other characters, so checking the
  // content is left to the validations.
  const digits: Input = { component: 'textZUI', inputMode: 'numeric' };
  // Two characters, so 99 is the highest number that fits.
  const years: Input = { ...digits, maxLength: 2 };

  // A field without an entry in APPLIES gets visible undefined, and so carries no condition. With
  // just ANNUAL_INCOME asked for, shown is { annualIncome: true }, which leaves one employment
  // field and an empty personal section.
  const section = (inputs: Partial<Record<FieldName, Input>>): FieldConfig[] =>
    (Object.entries(inputs) as [FieldName, Input][])
      .filter(([name]) => shown[name])
      .map(([name, input]) => ({
        ...input,
        name,
        label: labels[name],
        visible: APPLIES[name],
        testID: `${srsDetailsTestIDs.INPUT_FIELD}${name}`,
      }));

  // The order of the keys is the order of the fields on the screen, so an answer has to stand
  // before the fields it brings up, as employerCountry does before employerPostalCode.
  return {
    personalDetails: section({
      gender: select(options.gender),
      maritalStatus: select(options.maritalStatus),
      race: select(options.race),
      birthCountry: country,
      highestLevelOfEducation: select(options.education),
      residenceOwnershipStatus: select(options.residence),
      zip: digits,
      taxResident: select(options.yes_no),
      tin: text,
    }),
    employmentDetails: section({
      employmentStatus: select(lists.employment_status_options_list),
      isPreviouslyEmployed: select(options.yes_no),
      employer: text,
      position: text,
      yearsOfServiceAtCurrentCompany: years,
      employerCountry: country,
      employerPostalCode: digits,
      employerAddress: text,
      previousEmployer: text,
      previousPosition: text,
      yearsOfServiceAtPreviousCompany: years,
      previousEmployerCountry: country,
      previousEmployerPostalCode: digits,
      previousEmployerAddress: text,
      annualIncome: select(lists.annual_income_options_list),
      srsNetLiquidAsset: select(lists.total_info_worth_options_list),
      sourceOfFunds: select(options.sourceOfFunds),
      sourceOfFundsIfOthersSelected: text,
    }),
  };
}
