import { UserRole } from '@/constants/account';
import { COUNTRIES, type Country } from '@/constants/countries';
import { ACCEPT_CONTRACT_VERSION, OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { REGIONS } from '@/constants/regions';

import type { Customer } from './customers';

/** How somebody who signs up now is led through the onboarding. */
export const onboardingFlows: Record<Country, OnboardingFlowTypeVariants> = {
  [COUNTRIES.SG]: OnboardingFlowTypeVariants.UNIFIED,
  [COUNTRIES.HK]: OnboardingFlowTypeVariants.HK_ONB_IMPR,
  [COUNTRIES.AU]: OnboardingFlowTypeVariants.DEFAULT,
};

export type NewCustomer = Pick<Customer, 'id' | 'email' | 'region' | 'details'> & Partial<Customer>;

/** Somebody who has signed up and told only what is given. */
export const newCustomer = (given: NewCustomer): Customer => ({
  language: 'EN',
  role: UserRole.CUSTOMER,
  emailVerified: true,
  onboarding: { cash: 'new', managed: 'new', brokerage: 'new' },
  reportingCurrency: REGIONS[given.region].reportingCurrency,
  flags: {},
  features: {},
  assessment: {},
  isCkaPassed: false,
  isCarPassed: false,
  flow: onboardingFlows[given.region],
  secondFactor: [],
  devices: [],
  clients: [],
  status: 'ACTIVE',
  isPushOptedIn: true,
  signedContractVersion: ACCEPT_CONTRACT_VERSION,
  showFirstPortfolioLive: false,
  impactedServices: [],
  ...given,
});
