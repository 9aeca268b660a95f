/*
 * Decides where an answer to the second page is sent and where the customer goes next. Sending
 * closes the sheet and takes one of three routes, and each reply comes back to the same success
 * step, which either opens the sheet on a fail or leaves the page. The mode, the stored answers
 * and the senders come from useKnowledge. The sheet's open state is shared by the fail path, which
 * sets it, and by the ways on from it, which clear it first.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes } from '@/constants/routes';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { useKnowledgeLog } from './events';
import type { KnowledgeReply, SecondPageProps } from './knowledgeProps';
import {
  type Answers,
  getDashboardAnswers,
  getSecondPageUpdate,
  hasYes,
  isPassed,
  secondPageRecord,
} from './knowledgeRules';
import { useKnowledge } from './useKnowledge';
import { useOtherPortfolios } from './useOtherPortfolios';

/** What the second page does with its answer, and the ways on from a fail. */
export function useSecondPage(props: SecondPageProps, design: 'older' | 'newer') {
  const { isFromDashboard, isInsideDashboard, insideStockDetails } = props;
  const isOlder = design === 'older';
  const { navigate, pop } = useAppNavigation();
  const log = useKnowledgeLog();
  const { mode, stored, sendUpdate, sendAnswers, finishReview, handOver } = useKnowledge(props);
  const openOtherPortfolios = useOtherPortfolios(props, isOlder);
  const [isSheetOpen, openSheet, closeSheet] = useBooleanState();
  const isTrade = mode.product === ProductEnum.ACTIVE_TRADING;
  // False only for active trading with a truthy flag. The `??` turns to insideStockDetails only
  // when isFromDashboard is null or undefined, so an explicit false there settles it.
  const onboardingEvent = !(isTrade && (isFromDashboard ?? insideStockDetails));

  // The effect event reads the current log without being a dependency, so the load is logged on
  // mount or when onboardingEvent turns true, not on each render.
  const logLoad = useEffectEvent(() => log('SCREEN_LOAD'));
  useEffect(() => {
    if (onboardingEvent) logLoad();
  }, [onboardingEvent]);

  function fail(shouldLog = true) {
    openSheet();
    if (shouldLog) log('MODAL_LOAD');
  }

  function onSubmitSuccess(answers: Answers, reply: KnowledgeReply) {
    // The fail test comes first, so outside active trading a fail keeps the customer on this page,
    // whatever the source was.
    const isKnowledgePassed = isPassed(mode, answers, reply);
    // The brokerage opens without a pass too, only not for complex products.
    if (!isTrade && !isKnowledgePassed) fail();
    else if (insideStockDetails) {
      props.onSubmitSuccessful?.();
      pop();
    } else if (!isFromDashboard)
      props.navigateToKYCScreen?.({ navScreenProps: { isKnowledgePassed } });
    else if (isTrade) finishReview(2);
    else handOver(2);
  }

  /** Also a no. */
  function send(answers: Answers) {
    // Closed before the reply arrives, so a fail in that reply can open it anew.
    closeSheet();
    const then = (reply: KnowledgeReply) => onSubmitSuccess(answers, reply);
    // Stock details win over the dashboard when both flags are set. Both return early, so
    // ON_SUBMIT is logged for the onboarding route alone.
    if (insideStockDetails) return sendAnswers({ investmentKnowledgeForAt: answers }, then);
    if (isFromDashboard) return sendAnswers(getDashboardAnswers(mode, answers), then);
    log('ON_SUBMIT');
    sendUpdate(getSecondPageUpdate(mode, stored, answers, isOlder), then);
  }

  /** The brokerage hears a no only after the customer has read what it means. */
  const tradeSubmitHandler = (answers: Answers) =>
    hasYes(answers) ? send(answers) : fail(!isOlder);

  function reviewQuestionAgain() {
    closeSheet();
    if (isInsideDashboard) props.onGoBack?.();
    else if (isFromDashboard) pop();
    else navigate(OnboardingRoutes.INVESTMENT_KNOWLEDGE);
  }

  function reviewCarAgain() {
    closeSheet();
    if (props.onGoBack) return props.onGoBack();
    // One screen back when mode.isWealthCAR is set, otherwise two. A caller's own onGoBack has
    // already taken precedence.
    if (isFromDashboard) return pop(mode.isWealthCAR ? 1 : 2);
    navigate(
      mode.isWealthCAR
        ? OnboardingRoutes.WEALTH_CAR_INVESTMENT_KNOWLEDGE
        : OnboardingRoutes.INVESTMENT_KNOWLEDGE,
    );
    log('MODAL_GO_BACK_CLICK');
  }

  function navigateToSelectPortfolio() {
    closeSheet();
    openOtherPortfolios();
  }

  return {
    mode,
    isTrade,
    given: isFromDashboard ? undefined : stored[secondPageRecord(mode, isOlder)],
    onboardingEvent,
    isSheetOpen,
    closeSheet,
    log,
    send,
    onSubmitHandler: isTrade ? tradeSubmitHandler : send,
    reviewAgain: isTrade ? reviewCarAgain : reviewQuestionAgain,
    navigateToSelectPortfolio,
  };
}
