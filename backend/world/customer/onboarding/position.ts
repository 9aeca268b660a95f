import { COUNTRIES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import type { DetailsOption, OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import type { StepKey } from '@/constants/stepKeys';
import { US_ENTRY } from '@/constants/usPerson';
import type { FinancialAssessment, FlowType, UserDetails } from '@/store/user/records';
import {
  appetite,
  employerAndWealth,
  employment,
  nothingToDeclare,
  residents,
} from '@backend/fixtures/answers';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { createPlan, createSummary, planOf } from '@backend/world/funding/plans';
import { chooseFirstCashPortfolio } from '@backend/world/managed/firstCashPortfolio';
import { portfoliosOf } from '@backend/world/managed/portfolios';

import { residentOf } from './claims';
import type { Flow, Step } from './flow';
import { cpfRecord } from './myInfo';
import { completeStep, flowFor, statusOfSteps } from './onboarding';
import { progressOf } from './progress';
import { saveSections } from './sections';

/** Where somebody stands in opening their account, and by which road they came. */
export interface Position {
  /** The step that is next. */
  step: Step;
  /** Whose steps are meant. Without one, those that all products share, or the region's only ones. */
  product?: ProductEnum;
  variant?: OnboardingFlowTypeVariants;
  source?: DetailsOption;
  selection?: FlowType;
  /** Type of the managed portfolio that they have chosen. */
  portfolio?: string;
}

/** Takes the steps before that one as an ordinary customer would. What they have told already stays. */
export function putAtStep(world: World, customer: Customer, position: Position): void {
  const { step, product, variant, source, selection, portfolio } = position;
  const progress = progressOf(world, customer);
  customer.flow = variant ?? customer.flow;
  progress.source = source ?? progress.source;
  progress.selection = selection ?? progress.selection;
  if (step === 'cpfInformation') progress.myInfoExtraData = true;
  if (progress.myInfoExtraData) progress.cpf ??= cpfRecord(world);
  if (step.startsWith('srs')) chooseFirstCashPortfolio(world, customer, PORTFOLIO_TYPES.SRS_CASH);
  if (portfolio) customer.pendingPortfolio = { type: portfolio };
  if (step === 'mobileVerification' && customer.mobile) customer.mobile.verified = false;
  if (product === ProductEnum.WEALTH || product === ProductEnum.ACTIVE_TRADING)
    customer.flags[UserFlags.LAST_VISITED_PRODUCT] = product;

  const flowNow = () => flowFor(world, customer, product, step.startsWith('options'));
  if (product && flowNow().opens === 'common') walk(world, customer, flowNow());
  const flow = flowNow();
  progress.done[flow.opens] = [];
  progress.signed = progress.signed.filter((name) => name !== flow.name);
  if (flow.opens === 'options') customer.mayTradeOptions = false;
  else if (flow.opens !== 'common') customer.onboarding[flow.opens] = 'started';
  if (walk(world, customer, flow, step)) return;
  const steps = statusOfSteps(world, customer, flow).map(({ key }) => key);
  throw new Refusal(0, `"${flow.name}" has no step "${step}", only ${steps.join(', ')}.`);
}

/** False when the flow has ended without that step. */
function walk(world: World, customer: Customer, flow: Flow, until?: Step): boolean {
  const { length } = flow.steps;
  for (let taken = 0; taken < length; taken += 1) {
    const steps = statusOfSteps(world, customer, flow);
    const active = steps.find(({ status }) => status === 'ACTIVE')?.key as Step | undefined;
    if (!active) break;
    if (active === until) return true;
    answer(world, customer, flow, active, until);
    completeStep(world, customer, flow, active);
  }
  return false;
}

function answer(world: World, customer: Customer, flow: Flow, step: Step, until?: Step): void {
  const { address, mobile, tin, objective } = residents[customer.region];
  const { details, assessment, region } = customer;
  const progress = progressOf(world, customer);
  const tell = (answers: UserDetails) => Object.assign(details, { ...answers, ...details });
  const assess = (answers: FinancialAssessment, currentStep?: StepKey) =>
    saveSections(world, customer, {
      currentStep,
      financialAssessment: { ...answers, ...assessment },
    });
  const whoIs = () => ({
    name: `${details.firstName} ${details.lastName}`,
    ...residentOf(world, customer),
  });

  switch (step) {
    case 'getStarted':
      if (progress.source === 'myInfo') tell({ ...whoIs(), ...address });
      break;
    case 'basicInformation':
      tell({ ...whoIs(), ...address });
      break;
    case 'identityInformation':
      tell(whoIs());
      break;
    case 'addressInformation':
      tell(address);
      break;
    case 'mobileVerification':
      customer.mobile = { ...(customer.mobile ?? mobile), verified: true };
      break;
    case 'employmentInformation':
      tell(flow.opens === 'common' ? employment : { ...employment, ...employerAndWealth });
      break;
    case 'additionalEmploymentInformation':
    case 'additionalEmploymentInformationForRecommender':
      tell(employerAndWealth);
      break;
    case 'taxResidency':
      tell({ taxInformation: taxResidentOf(details.country, tin ?? details.identityNumber) });
      break;
    case 'regulatoryInformation':
      assess({ regulatoryInformation: nothingToDeclare });
      break;
    case 'choosePortfolio':
      if (flow.opens === 'cash')
        chooseFirstCashPortfolio(
          world,
          customer,
          customer.pendingCashPortfolio?.type ?? PORTFOLIO_TYPES.CASH,
        );
      else {
        // First, since whoever has a portfolio isn't asked for one.
        completeStep(world, customer, flow, step);
        customer.pendingPortfolio ??= { type: PORTFOLIO_TYPES.CORE_BALANCED };
      }
      break;
    case 'investmentObjective':
      assess({ investmentObjective: objective });
      break;
    case 'investmentTimeHorizon':
      assess({ investmentTimeHorizon: appetite.investmentTimeHorizon });
      break;
    case 'riskPreferenceForRecommender':
      assess({ riskPreference: appetite.riskPreference });
      break;
    case 'investmentObjectiveBreakdown':
      assess({ investmentObjectiveBreakdown: 'GROWTH_ONLY' });
      break;
    case 'savingsManagement':
      assess({ ...appetite, savedIncomePercentage: 'FIFTEEN_TO_TWENTY_FIVE' });
      saveSections(world, customer, { isRecommenderQuizComplete: true });
      break;
    case 'riskPreference':
    case 'suitablePortfolioCreation':
      assess(appetite);
      break;
    case 'ckaTest':
    case 'portfolioAICkaTest':
      // Nobody comes past it with a no.
      saveSections(world, customer, {
        currentStep: step,
        financialAssessment: { investmentKnowledgeV2: { isCkaFirstScreeningPassed: true } },
      });
      break;
    case 'investmentKnowledge':
    case 'optionsAssessment':
    case 'carTest': {
      // Only a "no" leads to the second page.
      const knows = until !== 'investmentKnowledgeForAt';
      assess(
        region === COUNTRIES.HK
          ? {
              investmentKnowledge: {
                hasDegreeInFinance: knows,
                transactedInInvestmentProducts: knows,
              },
            }
          : { investmentKnowledgeCar: { isCarFirstScreeningPassed: knows } },
        step,
      );
      break;
    }
    case 'transferPlanSetup': {
      const allocation = portfoliosOf(world, customer)
        .slice(0, 1)
        .map(({ id }) => ({ portfolioId: id, amount: 10_000 }));
      if (allocation.length > 0)
        createPlan(world, customer, { currency: 'HKD', totalAmount: 10_000, allocation });
      break;
    }
    case 'transferInstructionsSetup': {
      const plan = planOf(world, customer);
      if (plan) createSummary(world, plan);
      break;
    }
    default:
  }
}

/** The list begins with the answer to the question about the United States. */
const taxResidentOf = (country = '', tin = ''): UserDetails['taxInformation'] => [
  US_ENTRY,
  {
    taxResidenceCountry: country,
    taxResidenceCountryAvailablity: 'yes',
    tin,
    tinAvailablity: 'yes',
  },
];
