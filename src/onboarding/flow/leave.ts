import { DeepLinkService } from '@/app/links/deepLinkService';
import { COUNTRIES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { themeWebPortfolioMapping } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { selectAppCountry } from '@/localisation/store/selectors';
import { logger } from '@/services/debugLogger';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { getPortfolios } from '@/store/portfolio/selectors';
import type { AppThunk } from '@/store/types';
import { navigateToPendingPortfolio } from '@/store/user/accountThunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { getPendingPortfolio } from '@/store/user/onboardingSelectors';
import { selectUserFlag } from '@/store/user/selectors';

import type { Setting } from './mount';

/** To the brokerage's side of the home, where the region has one. */
export const goHome = (): AppThunk => (dispatch, getState) => {
  if (selectAppCountry(getState()) !== COUNTRIES.HK)
    dispatch(
      putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: ProductEnum.ACTIVE_TRADING }),
    );
  DeepLinkService.resetDeepLinkUrl();
  logger.log('ZeltoOnboardingContainer: Resetting to Dashboard');
  resetToDashboard();
};

/** Back from the first step. `goBack` is missing where nothing lies beneath the onboarding. */
export const leaveOnboarding =
  ({ product, isUnified }: Setting, goBack?: () => void): AppThunk =>
  (dispatch, getState) => {
    const hasCrossed = selectUserFlag(getState(), UserFlags.USER_TYPE) === 'tr_to_wealth';
    if (hasCrossed && product === ProductEnum.WEALTH && !isUnified) dispatch(goHome());
    else if (goBack) goBack();
    else resetToDashboard();
  };

/** On from the last step: home, and from there to the portfolio that has waited for the account. */
export const finishOnboarding =
  (opensManaged: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const pending = getPendingPortfolio(state);
    const themes = {
      ESG_AND_CLEAN_ENERGY:
        themeWebPortfolioMapping.ESG_AND_CLEAN_ENERGY?.[selectAppCountry(state)] ?? '',
    };
    resetToDashboard();
    if (opensManaged && pending && !getPortfolios(state).some(({ type }) => type === pending.type))
      navigateToPendingPortfolio(pending, themes);
  };
