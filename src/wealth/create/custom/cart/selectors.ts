import { PORTFOLIO_CUSTOM_DETAILS_TYPE, PORTFOLIO_TYPES } from '@/constants/portfolios';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { RootState } from '@/store/rootReducer';
import {
  getCustomEditMeta,
  getEtfEditedStatus,
  getEtfsList,
  selectIsCustomEditFLow,
} from '@/wealth/catalogue/store/selectors';

/** The store keeps the cart under a type of its own, whatever the region. */
export const CART = { portfolioType: PORTFOLIO_CUSTOM_DETAILS_TYPE };

/** The type that portfolios of one's own have in the customer's region. */
export const selectCustomType = (state: RootState) =>
  COUNTRY_CONSTANTS[selectAppCountry(state)].PORTFOLIOS.CUSTOM_USD ?? PORTFOLIO_TYPES.CUSTOM_USD;

export const selectCart = (state: RootState) => getEtfsList(state, CART.portfolioType);
/** The shares are the customer's own, and are no longer split evenly when an ETF comes or goes. */
export const selectIsCartEdited = (state: RootState) =>
  getEtfEditedStatus(state, CART.portfolioType);
export const selectIsEditFlow = (state: RootState) =>
  selectIsCustomEditFLow(state, CART.portfolioType);
export const selectEditMeta = (state: RootState) => getCustomEditMeta(state, CART.portfolioType);
