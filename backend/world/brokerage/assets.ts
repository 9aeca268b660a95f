import type { Currency } from '@/constants/countries';
import {
  type AssetClass,
  DERIVATIVE,
  type ExchangeEnum,
  OPTION_CONTRACT_SIZE,
} from '@/constants/trade';
import { Refusal } from '@backend/world/core/refusal';
import { contractName, findContract, type OptionContract } from '@backend/world/market/options';
import { findSecurity, type Security } from '@backend/world/market/securities';

/** Anything that an account can hold: a security or an option contract. */
export interface Asset {
  /** "AAPL:US" */
  id: string;
  ticker: string;
  country: ExchangeEnum;
  currency: Currency;
  name: string;
  assetClass: AssetClass;
  /** Units that orders come in. */
  lot: number;
  /** Shares behind one unit: 100 for a contract. */
  multiplier: number;
  security: Security;
  contract?: OptionContract;
}

function findAsset(id: string): Asset | undefined {
  const contract = findContract(id);
  const security = contract?.underlying ?? findSecurity(id);
  if (!security) return undefined;
  if (!contract) return { ...security, multiplier: 1, security };
  const { country, currency } = security;
  return {
    id,
    ticker: contract.ticker,
    country,
    currency,
    name: contractName(contract),
    assetClass: DERIVATIVE,
    lot: 1,
    multiplier: OPTION_CONTRACT_SIZE,
    security,
    contract,
  };
}

export function assetOf(id: string): Asset {
  const asset = findAsset(id);
  if (!asset) throw new Refusal(0, 'We can’t find this security.');
  return asset;
}

/** Part of the price between what buyers pay and what sellers get, to each side. */
export const PRICE_SPREAD = 0.0005;
