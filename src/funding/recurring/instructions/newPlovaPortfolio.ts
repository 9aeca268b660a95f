import type { PortfolioMetaData } from '@/app/init/initPayload';
import type { Currency } from '@/constants/countries';
import { NO_DEPOSITS } from '@/constants/plannedDeposits';
import { defaultPortfolioData } from '@/constants/portfolios';
import type { CountryConstants } from '@/localisation/region/defaults';
import { getPortfolioDetails } from '@/utils/portfolioDetails';

export const MAX_PLOVA_NAME_LENGTH = 50;

/** The cash portfolio that is opened for who has none: in the region's own currency where there is one. */
export function getDefaultSourceType(constants: CountryConstants, currency: Currency) {
  const sources = constants.RECURRING_TRANSFER_SOURCES;
  const isInCurrency = (type: (typeof sources)[number]) =>
    constants[type]?.WITHDRAWAL_CURRENCIES[0] === currency;
  return sources.find(isInCurrency) ?? sources[0];
}

/** What a new cash portfolio is called until it is renamed. */
export const getNewPlova = (
  metadata: readonly PortfolioMetaData[],
  type: ReturnType<typeof getDefaultSourceType>,
) => {
  const { name = '', iconV2: icon } = getPortfolioDetails(metadata, type) ?? {};
  return { name, icon };
};

/** Travels in the instruction that it is to pay for: both are made, or neither. */
export function toCreatePortfolioDto(
  metadata: readonly PortfolioMetaData[],
  type: ReturnType<typeof getDefaultSourceType>,
  name: string,
) {
  const { riskRecommended: _, ...portfolio } = defaultPortfolioData;
  const goalObjective = getPortfolioDetails(metadata, type)?.objective ?? '';
  return { ...portfolio, ...NO_DEPOSITS, goalObjective, type, name: name.trim() };
}
