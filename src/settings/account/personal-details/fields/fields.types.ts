import type { MenuItem } from '@/app/init/initPayload';
import type { CountryItem } from '@/app/init/store/countrySelectors';
import type { Currency } from '@/constants/countries';
import type { Translations } from '@/localisation/strings';
import type { UserDetails } from '@/store/user/records';
import type { IdentityInformation, ResidentialInformation } from '@/store/user/transforms';

export interface Cell {
  label: string;
  value?: string;
  visible: boolean;
}

export interface Section {
  title: string;
  /** Rows of cells that share its width. */
  data: (Cell | undefined)[][];
  openSectionByDefault?: boolean;
}

/** What the account holds, as the forms of the region show it. */
export type PersonalDetails = Omit<UserDetails, keyof IdentityInformation> &
  IdentityInformation &
  ResidentialInformation;

export interface FieldSources {
  labels: Translations['forms']['labels'];
  /** The government gave the identity. */
  fromMyInfo: boolean;
  userDetails: PersonalDetails;
  personal_detail_screen: Translations['personal_detail_screen'];
  personal_detail_emp_screen: Translations['personal_detail_emp_screen'];
  /** Of the region, in English as countries are stored. */
  countryName: string;
  view: Translations['personal_details_view'];
  currency: Currency;
  /** The answers by what is stored for them. */
  options: Translations['forms']['options'];
  countries: readonly CountryItem[];
  occupations: readonly MenuItem[];
  sectors: readonly MenuItem[];
}
