/*
 * Decides where the first page's answers go and what follows. A submit takes one of three ways:
 * the application for options, a new assessment from the dashboard, or a step of the onboarding.
 * useKnowledge supplies the mode, the stored records and the sending; navigation waits in the
 * callbacks that run once a save is through. The sheet's state is returned for the page to draw.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { useAppDispatch } from '@/store/hooks';
import { setUserFlag } from '@/store/user/slice';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { useKnowledgeLog } from './events';
import type { FirstPageProps } from './knowledgeProps';
import {
  type Answers,
  firstPageRecord,
  getDashboardAnswers,
  getFirstPageUpdate,
  hasYes,
  isPassed,
} from './knowledgeRules';
import { useKnowledge } from './useKnowledge';

/** What the first page does with its answers. */
export function useFirstPage(props: FirstPageProps) {
  const { navigateToKYCScreen, isFromDashboard, isInsideDashboard, openSecondPage } = props;
  const dispatch = useAppDispatch();
  const { navigate, replace } = useAppNavigation();
  const log = useKnowledgeLog();
  const { mode, params, stored, sendUpdate, sendAnswers, finishReview, handOver } =
    useKnowledge(props);
  const [isSheetOpen, openSheet, closeSheet] = useBooleanState();
  const { product, isWealthCAR } = mode;
  const isTrade = product === ProductEnum.ACTIVE_TRADING;

  function applyForOptions(answers: Answers) {
    // Anything but a yes opens the sheet and sends nothing.
    if (answers.isCarFirstScreeningPassed !== true) return openSheet();
    const update = getFirstPageUpdate(mode, stored, answers);
    // The options step replaces this page instead of stacking on it, so going back doesn't lead
    // here.
    sendUpdate({ ...update, serviceType: ProductEnum.ACTIVE_TRADING }, () =>
      replace(ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS, { stockId: params.stockId }),
    );
  }

  function askMore() {
    const { stockId, onSubmit } = params;
    // Hong Kong has no tutorial to fall back on.
    if (mode.region === COUNTRIES.HK) openSheet();
    else if (openSecondPage) openSecondPage();
    else
      navigate(Routes.ADDITIONAL_INVESTMENT_KNOWLEDGE, { stockId, onSubmit, isWealthCAR, product });
  }

  const reassess = (answers: Answers) =>
    sendAnswers(getDashboardAnswers(mode, answers), () => {
      // The answers decide here, not the reply: { isCarFirstScreeningPassed: false } holds no true
      // and leads to askMore. The 1 is this page, the only one to close after a yes.
      if (!hasYes(answers)) askMore();
      else if (isTrade) finishReview(1);
      else handOver(1);
    });

  const takeStep = (answers: Answers) =>
    sendUpdate(getFirstPageUpdate(mode, stored, answers), (reply) => {
      // Written on each save, also as false, so a yes from an earlier round doesn't linger after a
      // no.
      dispatch(
        setUserFlag({
          flag: UserFlags.EDITED_INVESTMENT_KNOWLEDGE_IN_WEALTH_ONBOARDED_NEW_AT_USER_FLOW,
          value: isTrade && hasYes(answers),
        }),
      );
      // For the brokerage isPassed looks at the answers, otherwise at the reply, so this has to
      // wait for the save.
      navigateToKYCScreen?.({
        navScreenProps: { isKnowledgePassed: isPassed(mode, answers, reply) },
      });
    });

  // The options flow is asked first and wins even if the page was opened from the dashboard.
  function handleFinalSubmit(answers: Answers) {
    log('ON_SUBMIT');
    if (mode.isOptionFlow) applyForOptions(answers);
    else if (isFromDashboard) reassess(answers);
    else takeStep(answers);
  }

  // Who comes back to a step sees their answers. A new assessment starts from nothing.
  const isAnew = Boolean(isFromDashboard) || isInsideDashboard;
  // Read from the same record that getFirstPageUpdate writes, such as investmentKnowledgeV2 for a
  // managed portfolio in Singapore.
  const given = isAnew ? undefined : stored[firstPageRecord(mode)];
  return { mode, given, handleFinalSubmit, isSheetOpen, closeSheet };
}
