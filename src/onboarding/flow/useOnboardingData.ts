import { shallowEqual } from 'react-redux';

import { UserFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import {
  getFinancialAssessmentData,
  getKycDetails,
  selectCarStatus,
  selectOnboardingFacts,
  selectOnboardingProduct,
} from '@/store/user/onboardingSelectors';
import { getProfile, selectUserFlag } from '@/store/user/selectors';

/** All that the store knows of what decides between the steps. */
export function selectFlowContext(state: RootState) {
  const hasSecondPage = Boolean(getFinancialAssessmentData(state)?.investmentKnowledgeForAt);
  return {
    ...selectOnboardingFacts(state),
    emailVerified: getProfile(state).emailVerified,
    product: selectOnboardingProduct(state),
    investmentKnowledgeForAt: selectCarStatus(state) || hasSecondPage,
    hasInvestmentKnowledgeForAtData: hasSecondPage,
    hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow: Boolean(
      selectUserFlag(
        state,
        UserFlags.EDITED_INVESTMENT_KNOWLEDGE_IN_WEALTH_ONBOARDED_NEW_AT_USER_FLOW,
      ),
    ),
    npsConfirmation: getKycDetails(state).stepCompleted?.regulatoryInformation,
    skipFaceVerification: state.userReducer.userInfo.skipFaceVerification,
  };
}

export const useOnboardingData = () => useAppSelector(selectFlowContext, shallowEqual);
