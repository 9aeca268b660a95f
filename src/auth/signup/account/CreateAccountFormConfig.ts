import { COUNTRIES, type Country } from '@/constants/countries';

import { AuCreateAccountForm } from './AuCreateAccountForm';
import type { AccountForm } from './form';
import { HkCreateAccountForm } from './HkCreateAccountForm';
import { SgCreateAccountForm } from './SgCreateAccountForm';

const byRegion = <Member extends keyof AccountForm>(
  member: Member,
): Record<Country, AccountForm[Member]> => ({
  [COUNTRIES.SG]: SgCreateAccountForm[member],
  [COUNTRIES.AU]: AuCreateAccountForm[member],
  [COUNTRIES.HK]: HkCreateAccountForm[member],
});

export const FIELDS = byRegion('getFields');
export const VALIDATIONS = byRegion('getValidations');
export const INITIAL_VALUES = byRegion('getInitialValues');
export const PAYLOAD = byRegion('getPayloadValues');
