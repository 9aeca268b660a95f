import type { FlowId } from '@/constants/onboardingFlowIds';
import { ONBOARDING_FLOWS } from '@/constants/onboardingFlows';
import type { StepText } from '@/constants/onboardingSteps';
import { OnboardingRoutes } from '@/constants/routes';
import { isDone, type StandingStep } from '@/onboarding/flow/standing';
import type { OnboardingScreenContext } from '@/onboarding/flow/step';
import {
  ONBOARDING_STEP_STATUS as STATUS,
  type OnboardingStepStatus,
  StepKeys,
} from '@/onboarding/flow/store/steps';

import {
  type OnboardingDrawerItem,
  type OnboardingDrawerRoute,
  type OnboardingMilestones,
  OWN_DRAWERS,
} from './drawerConfigs';

export interface OnboardingProgress {
  stepsCompleted: number;
  totalSteps: number;
}

type Context = OnboardingScreenContext &
  Pick<OnboardingMilestones, 'hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow'>;

const leadsTo = ({ routeName }: OnboardingDrawerRoute, screens: readonly unknown[]) =>
  [routeName].flat().some((name) => screens.includes(name));

export const targetOf = (routeName: OnboardingDrawerRoute['routeName']) =>
  typeof routeName === 'string' ? routeName : routeName[0];

export const canOpen = (status?: OnboardingStepStatus) =>
  status === STATUS.COMPLETE || status === STATUS.ACTIVE;

function statusOf(routes: readonly OnboardingDrawerRoute[]) {
  if (routes.every(({ status }) => isDone(status)))
    return routes.length > 0 && routes.every(({ status }) => status === STATUS.BLOCK)
      ? STATUS.BLOCK
      : STATUS.COMPLETE;
  return routes.some(({ status }) => status !== STATUS.INCOMPLETE)
    ? STATUS.ACTIVE
    : STATUS.INCOMPLETE;
}

function sectionsOf(
  flow: FlowId,
  standing: readonly StandingStep[],
  { strings }: Context,
): OnboardingDrawerItem[] {
  const sections = ONBOARDING_FLOWS[flow].sections.flatMap(({ title, steps }) => {
    const routes = standing
      .filter(({ section, status }) => section === title && status)
      .map((step) => ({
        nav: OnboardingRoutes.ONBOARDING_CONTAINER,
        routeName: step.entry,
        title: strings.steps[step.title],
        status: step.status,
        isScreen: step.isScreen,
      }));
    const isLeftOut = steps.length > 0 && routes.length === 0;
    return isLeftOut ? [] : { key: title, title: strings.steps[title], routes };
  });
  return sections.map((section, place) => ({ ...section, connected: place < sections.length - 1 }));
}

function milestonesOf(standing: readonly StandingStep[], context: Context): OnboardingMilestones {
  const isStepDone = (key: StandingStep['key']) =>
    standing.some((step) => step.key === key && isDone(step.status));
  const isSectionDone = (title: StepText) =>
    standing.every(({ section, status }) => section !== title || !status || isDone(status));
  const investmentKnowledge = isStepDone(StepKeys.INVESTMENT_KNOWLEDGE);
  return {
    personalInformation: isSectionDone('personal_details_text'),
    financialAssessment: isSectionDone('assessment_text'),
    contractSigned: isStepDone(StepKeys.CONTRACT_SIGNED),
    transferFunds: isStepDone(StepKeys.TRANSFER_FUNDS),
    userPortfolioType: isStepDone(StepKeys.CHOOSE_PORTFOLIO),
    investmentObjective: isStepDone(StepKeys.INVESTMENT_OBJECTIVE),
    riskPreference: isStepDone(StepKeys.SUITABLE_PORTFOLIO_CREATION),
    employmentInformation: isStepDone(StepKeys.EMPLOYMENT_INFORMATION),
    regulatoryInformation: isStepDone(StepKeys.REGULATORY_INFORMATION),
    investmentKnowledge,
    investmentKnowledgeForAt: investmentKnowledge && context.investmentKnowledgeForAt,
    hasInvestmentKnowledgeForAtData: context.hasInvestmentKnowledgeForAtData,
    hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow:
      context.hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow,
  };
}

/** Who has gone back is told which step they see, not how far they have come. `screens` are those of the step. */
export function getProgressAt(
  screens: readonly unknown[],
  { drawerItems, progress }: ReturnType<typeof getOverview>,
): OnboardingProgress {
  const place = drawerItems.findIndex(({ routes }) =>
    routes.some((route) => leadsTo(route, screens)),
  );
  const { stepsCompleted } = progress;
  return {
    ...progress,
    stepsCompleted: place < 0 ? stepsCompleted : Math.min(place, stepsCompleted),
  };
}

/** What the drawer lists and the progress bar counts: one of each for every section. */
export function getOverview(flow: FlowId, standing: readonly StandingStep[], context: Context) {
  const [drawerConfig, calculator] = OWN_DRAWERS[flow] ?? [];
  const milestones = milestonesOf(standing, context);
  const active = standing.find(({ status }) => status === STATUS.ACTIVE)?.entry;
  const sections = drawerConfig?.(milestones) ?? sectionsOf(flow, standing, context);
  const isBehind = sections.map(({ routes }) => routes.every(({ status }) => isDone(status)));
  const drawerItems = sections.map((section, place): OnboardingDrawerItem => {
    const routes = section.routes.map((route) => {
      const isActive = route.status === STATUS.INCOMPLETE && leadsTo(route, [active]);
      return isActive ? { ...route, status: STATUS.ACTIVE } : route;
    });
    const isCurrent = place === isBehind.indexOf(false);
    return {
      ...section,
      routes,
      status: isCurrent ? STATUS.ACTIVE : statusOf(routes),
      isScreen: routes.length === 1 && canOpen(routes[0]?.status) && routes[0]?.isScreen !== false,
    };
  });
  const progress: OnboardingProgress = {
    stepsCompleted: calculator?.(milestones) ?? isBehind.filter(Boolean).length,
    totalSteps: sections.length,
  };
  return { drawerItems, progress };
}
