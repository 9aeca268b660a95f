/*
 * Holds rules on which tabs, account number and reference code to show. The tab lists are
 * constants, and the Singapore tabs in methods.ts spread the one-time list, so an edit here shows
 * there too.
 */
import { CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';

import { FundMethodKey } from './methodKeys';

// What both generations of the add-funds pages go by.

/** A bank transfer to the brokerage is matched by the customer's own account number. */
export const getShowReferenceCode = (product: ProductEnum | undefined, methodKey?: string) =>
  product === ProductEnum.ACTIVE_TRADING
    ? methodKey === FundMethodKey.PAYNOW
    : product === ProductEnum.WEALTH;

/**
 * Gives undefined for a missing list as well as for one without Singapore dollars. The first match
 * wins.
 */
export const getSGDAccountNumber = (
  accountNumbers?: readonly { currency: string; accountNumber: string }[] | null,
) => accountNumbers?.find(({ currency }) => currency === CURRENCIES.SGD)?.accountNumber;

export const ONE_TIME_TABS = [
  { key: FundMethodKey.PAYNOW, title: 'PayNow' },
  { key: FundMethodKey.FAST_GIRO, title: 'FAST/GIRO' },
  { key: FundMethodKey.WIRE_TRANSFER, title: 'Wire transfer' },
] as const;

const REGULAR_TABS = [
  { key: 'DBS_POSB', title: 'DBS/POSB' },
  { key: 'OCBC', title: 'OCBC' },
  { key: 'UOB', title: 'UOB' },
  { key: 'STANCHART', title: 'StanChart' },
  { key: 'OTHER_BANKS', title: 'Other banks' },
] as const;

/**
 * Anything but 'ONE_TIME' counts as regular, a missing frequency included.
 */
export const getFrequencyWiseTabs = (frequency?: string) =>
  frequency === 'ONE_TIME' ? ONE_TIME_TABS : REGULAR_TABS;
