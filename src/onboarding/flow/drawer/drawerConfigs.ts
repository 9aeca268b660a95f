/*
 * Works out, for three flows, the sections of the drawer and how many milestones are done. Both
 * come from the same kind of milestones object: a DrawerConfig builds its sections through row,
 * assessment and contractAndTransfer, and a ProgressCalculator adds up flags through count.
 * OWN_DRAWERS joins the two under the flow's id.
 */
import { FlowId } from '@/constants/onboardingFlowIds';
import { OnboardingRoutes as R, type RouteName } from '@/constants/routes';
import {
  ONBOARDING_STEP_STATUS as STATUS,
  type OnboardingStepStatus,
} from '@/onboarding/flow/store/steps';

// The flows of Singapore that add a product in the older way close their steps by rules of their own.

export interface OnboardingDrawerRoute {
  nav: typeof R.ONBOARDING_CONTAINER;
  /** Of a list the first is opened. */
  routeName: RouteName | readonly [RouteName, ...RouteName[]];
  title: string;
  status?: OnboardingStepStatus;
  isScreen?: boolean;
}

export interface OnboardingDrawerSection {
  key: string;
  title: string;
  /** A line leads on to the next section. */
  connected: boolean;
  routes: readonly OnboardingDrawerRoute[];
  status?: OnboardingStepStatus;
  /**
   * OnboardingDrawerWrapper ignores a press on a section without it. The sections built below
   * leave it out, so there the routes are what opens.
   */
  isScreen?: boolean;
}
export type OnboardingDrawerItem = OnboardingDrawerSection;

/**
 * A missing milestone counts as not done, since row and count just ask whether a value is truthy.
 */
export type OnboardingMilestones = Partial<
  Record<
    | 'personalInformation'
    | 'financialAssessment'
    | 'contractSigned'
    | 'transferFunds'
    | 'userPortfolioType'
    | 'investmentObjective'
    | 'riskPreference'
    | 'employmentInformation'
    | 'regulatoryInformation'
    | 'investmentKnowledge'
    | 'investmentKnowledgeForAt'
    | 'hasInvestmentKnowledgeForAtData'
    | 'hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow',
    boolean
  >
>;
type DrawerConfig = (milestones: OnboardingMilestones) => OnboardingDrawerSection[];
type ProgressCalculator = (milestones: OnboardingMilestones) => number;

const count = (...milestones: (boolean | undefined)[]) => milestones.filter(Boolean).length;

/**
 * Closed wins over done: with both true the status is BLOCK. Done alone gives COMPLETE, and
 * neither gives INCOMPLETE.
 */
const row = (
  title: string,
  routeName: OnboardingDrawerRoute['routeName'],
  isDone?: boolean,
  isClosed?: boolean,
): OnboardingDrawerRoute => ({
  nav: R.ONBOARDING_CONTAINER,
  routeName,
  title,
  status: isClosed ? STATUS.BLOCK : isDone ? STATUS.COMPLETE : STATUS.INCOMPLETE,
});

const assessment = (...routes: OnboardingDrawerRoute[]) => ({
  key: 'FinancialAssessment',
  title: 'Financial Assessment',
  connected: true,
  routes,
});

/**
 * Signing goes from INCOMPLETE straight to BLOCK, because contractSigned is passed as isClosed and
 * isDone is false. The transfer is never closed and ends as COMPLETE. The connected flag sets the
 * line between these two sections.
 */
const contractAndTransfer = (
  { contractSigned, transferFunds }: OnboardingMilestones,
  connected = false,
) => [
  {
    key: 'AcceptContract',
    title: 'Sign Contract',
    connected,
    routes: [row('Sign Contract', R.ACCEPT_CONTRACT, false, contractSigned)],
  },
  {
    key: 'TransferFunds',
    title: 'Transfer Funds',
    connected: false,
    routes: [
      row('Transfer funds', [R.CHOOSE_PAYMENT_METHOD, R.ADD_FUND_TRANSACTION], transferFunds),
    ],
  },
];

/**
 * Once the contract is signed, the three rows before it are blocked, whatever else is done. Risk
 * preference needs the objective too: with riskPreference true but investmentObjective missing it
 * stays INCOMPLETE.
 */
const SG_TRADE_ONBOARDED_NEW_WEALTH_USER_DRAWER_CONFIG: DrawerConfig = (milestones) => {
  const { userPortfolioType, investmentObjective, riskPreference, contractSigned } = milestones;
  return [
    {
      key: 'ChoosePortfolio',
      title: 'Choose Portfolio',
      connected: false,
      routes: [row('Select Portfolio', R.CHOOSE_PORTFOLIO, userPortfolioType, contractSigned)],
    },
    assessment(
      row(
        'Investment objective',
        [R.CHOOSE_INVESTMENT_OBJECTIVE, R.FINANCIAL_ASSESSMENT_OBJECTIVE],
        investmentObjective,
        contractSigned,
      ),
      row(
        'Risk preference',
        R.RISK_PREFERENCE,
        investmentObjective && riskPreference,
        contractSigned,
      ),
    ),
    ...contractAndTransfer(milestones, true),
  ];
};
/**
 * Gives 0 to 4. It reads financialAssessment and not the flags of the assessment's rows, so
 * userPortfolioType and investmentObjective alone give 1.
 */
const SG_TRADE_ONBOARDED_NEW_WEALTH_USER_PROGRESS_CALCULATOR: ProgressCalculator = (done) =>
  count(done.userPortfolioType, done.financialAssessment, done.contractSigned, done.transferFunds);

/** The review was passed before, so nothing had to be asked. */
const hasNoAssessment = (milestones: OnboardingMilestones) =>
  milestones.investmentKnowledgeForAt &&
  !milestones.hasInvestmentKnowledgeForAtData &&
  !milestones.hasEditedInvestmentKnowledgeInWealthOnboardedNewAtFlow;

/**
 * When hasNoAssessment holds, two sections are left instead of three. With
 * investmentKnowledgeForAt and hasInvestmentKnowledgeForAtData both true the assessment stays, and
 * its row is blocked.
 */
const SG_WEALTH_ONBOARDED_NEW_TRADE_USER_DRAWER_CONFIG: DrawerConfig = (milestones) => {
  const knowledge = row(
    'Investment knowledge',
    R.INVESTMENT_KNOWLEDGE_ADDITIONAL,
    false,
    milestones.investmentKnowledgeForAt,
  );
  return [
    ...(hasNoAssessment(milestones) ? [] : [assessment(knowledge)]),
    ...contractAndTransfer(milestones),
  ];
};
/**
 * Uses the same test as the drawer, so an assessment that isn't listed isn't counted:
 * financialAssessment and contractSigned then give 1, not 2.
 */
const SG_WEALTH_ONBOARDED_NEW_TRADE_USER_PROGRESS_CALCULATOR: ProgressCalculator = (done) =>
  count(
    !hasNoAssessment(done) && done.financialAssessment,
    done.contractSigned,
    done.transferFunds,
  );

const SG_WEALTH_ONBOARDED_RA1_TRADE_USER_DRAWER_CONFIG: DrawerConfig = (milestones) => {
  // Once regulatoryInformation is true, the employment and assessment rows are blocked together.
  const { employmentInformation, regulatoryInformation: isClosed } = milestones;
  // Both parts must be done, because one knowledge row stands for two routes.
  const knows = milestones.investmentKnowledge && milestones.investmentKnowledgeForAt;
  const title = 'Employment & Income';
  return [
    {
      key: 'EmploymentIncome',
      title,
      connected: false,
      routes: [row(title, R.EMPLOYMENT_DETAILS, employmentInformation, isClosed)],
    },
    assessment(
      row(
        'Investment knowledge',
        [R.INVESTMENT_KNOWLEDGE, R.INVESTMENT_KNOWLEDGE_ADDITIONAL],
        knows,
        isClosed,
      ),
      row('Regulatory information', R.REGULATORY_INFORMATION, knows, isClosed),
    ),
    ...contractAndTransfer(milestones),
  ];
};
const SG_WEALTH_ONBOARDED_RA1_TRADE_USER_PROGRESS_CALCULATOR: ProgressCalculator = (done) =>
  count(
    done.personalInformation,
    done.financialAssessment,
    done.contractSigned,
    done.transferFunds,
  );

/**
 * In each pair the drawer comes first and the calculator second. A flow with no entry gives
 * undefined, which the caller must allow for.
 */
export const OWN_DRAWERS: Partial<Record<FlowId, [DrawerConfig, ProgressCalculator]>> = {
  [FlowId.SG_TRADE_ONBOARDED_NEW_WEALTH_USER]: [
    SG_TRADE_ONBOARDED_NEW_WEALTH_USER_DRAWER_CONFIG,
    SG_TRADE_ONBOARDED_NEW_WEALTH_USER_PROGRESS_CALCULATOR,
  ],
  [FlowId.SG_WEALTH_ONBOARDED_NEW_TRADE_USER]: [
    SG_WEALTH_ONBOARDED_NEW_TRADE_USER_DRAWER_CONFIG,
    SG_WEALTH_ONBOARDED_NEW_TRADE_USER_PROGRESS_CALCULATOR,
  ],
  [FlowId.SG_WEALTH_ONBOARDED_RA1_TRADE_USER]: [
    SG_WEALTH_ONBOARDED_RA1_TRADE_USER_DRAWER_CONFIG,
    SG_WEALTH_ONBOARDED_RA1_TRADE_USER_PROGRESS_CALCULATOR,
  ],
};
