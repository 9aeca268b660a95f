import { COUNTRIES, type Country } from '@/constants/countries';
import { isUsEntry } from '@/constants/usPerson';
import type { Translations } from '@/localisation/strings';
import { getResidentialFields } from '@/onboarding/flow/personal-details/address/getResidentialFields';
import type { UserDetails } from '@/store/user/records';

interface ReviewRow {
  label: string;
  value?: string;
  visible?: boolean;
}

interface Residence {
  labels: Translations['forms']['labels'];
  fromMyInfo: boolean;
  userDetails?: UserDetails;
}

const RESIDENTIAL_FIELDS: Record<Country, (residence: Residence) => ReviewRow[]> = {
  [COUNTRIES.SG]: ({
    labels: { residential_information_screen: texts },
    fromMyInfo,
    userDetails,
  }) => [
    { label: texts.country_text, value: userDetails?.country },
    { label: texts.street_name_text, value: userDetails?.street },
    // Where the government knows of no unit, there is none.
    {
      label: texts.unit_number_text,
      value: userDetails?.unit,
      visible: !fromMyInfo || Boolean(userDetails?.unit),
    },
    { label: texts.zip_text, value: userDetails?.zip },
  ],
  [COUNTRIES.HK]: ({ labels: { residential_information_screen: texts }, userDetails }) => [
    { label: texts.country_text, value: userDetails?.country },
    { label: texts.district_text, value: userDetails?.state ?? userDetails?.city },
    { label: texts.street_name_text, value: userDetails?.street },
    { label: texts.unit_number_text, value: userDetails?.unit },
  ],
  [COUNTRIES.AU]: getResidentialFields,
};

/** What the account holds about the customer, as it is stored. */
export function getReviewSections(
  texts: Translations['brand_refresh']['assessment_userinfo_screen'],
  region: Country,
  residence: Residence,
): { title: string; data: ReviewRow[] }[] {
  const { name, citizenship, date, month, year, taxInformation } = residence.userDetails ?? {};
  const residencies = (taxInformation ?? []).filter((entry) => !isUsEntry(entry));
  return [
    {
      title: texts.personal_details_text,
      data: [
        { label: texts.legal_name_label, value: name },
        { label: texts.citizenship_label, value: citizenship },
        { label: texts.dob_label, value: [date, month, year].filter(Boolean).join(' ') },
      ],
    },
    {
      title: texts.residence_text,
      data: RESIDENTIAL_FIELDS[region](residence).filter(({ visible }) => visible !== false),
    },
    {
      title: texts.tax_residency_text,
      data: residencies.flatMap(({ taxResidenceCountry, tin }) => [
        { label: texts.country_label, value: taxResidenceCountry },
        { label: texts.tin_label, value: tin || texts.not_applicable_text },
      ]),
    },
  ];
}
