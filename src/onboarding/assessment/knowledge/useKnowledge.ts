import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { step } from '@/app/product/useSubmit';
import { useLocale } from '@/localisation/context';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { patchUpdateCarDetails, patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import {
  getFinancialAssessmentData,
  selectOnboardingFlowSelection,
} from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';
import { updateUserInfoData } from '@/store/user/slice';
import { fetchSecurityMetaData } from '@/trade/security/store/thunks';

import type { KnowledgeProps, KnowledgeReply } from './knowledgeProps';
import type { Mode } from './knowledgeRules';

type OnSaved = (reply: KnowledgeReply) => void;

/** What both pages share: which check is taken, what is on record, and the ways to send and to leave. */
export function useKnowledge({ product, isWealthCAR, submitAction, route }: KnowledgeProps) {
  const dispatch = useAppDispatch();
  const { pop } = useAppNavigation();
  const flow = useOnboardingSetting();
  const { sendSteps } = useSendStep();
  const params = route?.params ?? {};
  const stored = useAppSelector(getFinancialAssessmentData) ?? {};
  const mode: Mode = {
    region: useLocale().appCountry,
    product: product ?? flow.product,
    flowType: useAppSelector(selectOnboardingFlowSelection),
    isWealthCAR: Boolean(isWealthCAR) || params.isWealthCAR,
    isOptionFlow: params.isOptionFlow,
  };

  function sendUpdate(update: KycStepPatch, onSaved: OnSaved) {
    const action = submitAction ?? patchUpdateKycDetails;
    const save = async () => {
      const reply = await step<KnowledgeReply>((done, failed) =>
        dispatch(action(update, done, failed, { showLoader: false })),
      );
      // The store would keep a record that the server has just dropped.
      const { investmentKnowledgeForAt } = reply.financialAssessment ?? {};
      dispatch(updateUserInfoData({ financialAssessment: { investmentKnowledgeForAt } }));
      return reply;
    };
    // What follows depends on the verdicts of the account. The unified onboarding reads them back by itself.
    sendSteps(save, { onSaved, refreshUserInfo: Boolean(submitAction) || !flow.isUnified });
  }

  const sendAnswers = (answers: Parameters<typeof patchUpdateCarDetails>[0], onSaved: OnSaved) =>
    sendSteps(
      () =>
        step<KnowledgeReply>((done, failed) =>
          dispatch(patchUpdateCarDetails(answers, done, failed, {}, false)),
        ),
      { onSaved },
    );

  /** After a passed account review: its `pages` close, and what led here is open now. */
  function finishReview(pages: number) {
    if (params.stockId) dispatch(fetchSecurityMetaData(params.stockId));
    pop(pages);
    if (mode.isWealthCAR) params.onSubmit?.run();
  }

  /** A caller that waits for the pass decides where to go. */
  const handOver = (pages: number) => (params.onSubmit ? params.onSubmit.run() : pop(pages));

  return { mode, params, stored, sendUpdate, sendAnswers, finishReview, handOver };
}
