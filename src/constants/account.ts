import type { ValueOf } from './valueOf';

/** The screen for which banners, nudges and insights are fetched. */
export const BannerScreensEnum = {
  CASH_MANAGEMENT_SCREEN: 'CASH_MANAGEMENT',
  MANAGED_PORTFOLIOS_SCREEN: 'MANAGED_PORTFOLIOS',
  COMMON_HOMEPAGE: 'COMMON_HOMEPAGE',
  BROKERAGE_HOMEPAGE: 'BROKERAGE_HOMEPAGE',
  UCITS_ETFS: 'UCITS_ETFS',
} as const;
export type BannerScreensEnum = ValueOf<typeof BannerScreensEnum>;

/** @public */
export const EgiroMandateStatus = {
  PENDING: 'PENDING',
  EXPIRED: 'EXPIRED',
  ACTIVE: 'ACTIVE',
  EXPIRING: 'EXPIRING',
} as const;
export type EgiroMandateStatus = ValueOf<typeof EgiroMandateStatus>;

/** @public */
export const EgiroBankStatus = {
  VERIFIED: 'VERIFIED',
  PENDING: 'PENDING',
  EXPIRED: 'EXPIRED',
} as const;
export type EgiroBankStatus = ValueOf<typeof EgiroBankStatus>;

/** @public */
export const DocStatusEnum = {
  NOT_UPLOADED: 'NOT_UPLOADED',
  IN_PROGRESS: 'IN_PROGRESS',
  AMENDMENT_REQUIRED: 'AMENDMENT_REQUIRED',
  VERIFICATION_COMPLETED: 'VERIFICATION_COMPLETED',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
} as const;
export type DocStatusEnum = ValueOf<typeof DocStatusEnum>;

/** @public */
export const AssesmentStatusType = {
  EXPIRING: 'EXPIRING',
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
  FAILED: 'FAILED',
} as const;
export type AssesmentStatusType = ValueOf<typeof AssesmentStatusType>;

/** Backend services that may be reported as impaired: managed portfolios and brokerage. */
export const ImpactedServiceTypes = { FMS: 'FMS', TAVREL: 'TAVREL' } as const;
export type ImpactedServiceTypes = ValueOf<typeof ImpactedServiceTypes>;

/** The account's tier. The tier of the customer's plan is `TierEnum`. */
export const UserTierEnum = {
  BLUE: 'BLUE',
  BLACK: 'BLACK',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
  DIAMOND: 'DIAMOND',
  TAURUS: 'TAURUS',
  WALLEX_SG: 'WALLEX_SG',
  WALLEX_INTL: 'WALLEX_INTL',
  OVRA_CORPORATE_SG: 'OVRA_CORPORATE_SG',
  FINMO: 'FINMO',
} as const;
export type UserTierEnum = ValueOf<typeof UserTierEnum>;

/** The tier of the customer's plan, as pricing and the user card show it. */
export const TierEnum = {
  BLUE: 'Blue',
  BLACK: 'Black',
  GOLD: 'Gold',
  PLATINUM: 'Platinum',
  DIAMOND: 'Diamond',
  CORPORATE: 'Corporate',
} as const;
export type TierEnum = ValueOf<typeof TierEnum>;

export const UserRole = {
  CUSTOMER: 'CUSTOMER',
  VUV_CLIENT: 'VUV_CLIENT',
  CORPORATE_CLIENT: 'CORPORATE_CLIENT',
} as const;
export type UserRole = ValueOf<typeof UserRole>;

/** Whether the customer has to send further documents. */
export const EDD_STATUSES = { REQUIRED: 'REQUIRED', EXPIRED: 'EXPIRED' } as const;
