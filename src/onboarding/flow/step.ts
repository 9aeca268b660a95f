import type { ComponentType, ReactNode } from 'react';

import type { OnboardingFacts } from '@/constants/onboardingSteps';
import type { ProductEnum } from '@/constants/products';
import type { RouteName } from '@/constants/routes';
import type { Translations } from '@/localisation/strings';

/** What the next step may depend on. What a step passes along wins over what the store knows. */
export interface OnboardingScreenContext extends OnboardingFacts {
  strings: Translations['drawer_and_flow_screen'];
  emailVerified?: boolean;
  /** Google and Apple are offered. */
  social_signin?: boolean;
  /** The address is to be changed before it is verified. */
  isEditEmail?: boolean;
  isEditNumber?: boolean;
  product?: ProductEnum | null;
  /** The customer wants to read about `product` before choosing it. */
  isLearnMore?: boolean;
  /** The chosen portfolio can be paid from the retirement scheme. */
  isSRS?: boolean;
  /** The verdict on the answers that were just sent. */
  isKnowledgePassed?: boolean;
  /** The brokerage's questions about investing are behind the customer. */
  investmentKnowledgeForAt?: boolean;
  /** Answers to their second page are on record. */
  hasInvestmentKnowledgeForAtData?: boolean;
  /** The declarations are made, so the answers before them are closed. */
  npsConfirmation?: boolean;
  /** The identity card is photographed, not the passport. */
  hkID?: boolean;
  skipFaceVerification?: boolean;
  /** The customer accepts no loss, which the portfolio can't promise. */
  hasNoRisk?: boolean;
  /** The verdict is accepted; else another portfolio is to be chosen. */
  isPortfolioSuitable?: boolean;
  /** The source of funds is chosen for a portfolio that takes an unsuitable one's place. */
  isSuilablePortfolio?: boolean;
  /** How to transfer is settled, so it isn't asked. */
  paymentMethod?: string;
}

export interface OnboardingScreenConfig {
  title?: string;
  subtitle?: string;
  /** Without it there is no way back. */
  previousScreen?: RouteName | null;
  nextScreen?: RouteName | null;
  /** The first step: back leaves the onboarding. */
  initial?: boolean;
  hideHeaderIcon?: boolean;
  staticHeaderIcon?: boolean;
  hideHelpIcon?: boolean;
}

export type ScreenConfigs = Partial<
  Record<RouteName, (context: OnboardingScreenContext) => OnboardingScreenConfig>
>;

export interface StepMove {
  /** Back instead of on. */
  isPreviousScreen?: boolean;
  /** For the choice of the next step, which gets them as its parameters. */
  navScreenProps?: Partial<OnboardingScreenContext> & Record<string, unknown>;
}
export type NavigateToKYCScreen = (move?: StepMove) => void;

export interface StepFooterProps {
  /** "Next" unless told. */
  primaryText?: string | null;
  onPrimarySubmit?: () => unknown;
  /** Of the primary button. */
  disabled?: boolean;
  testID?: string;
  /** The buttons share the whole width in any case. */
  primaryFullWidth?: boolean;
  showSecondaryButton?: boolean;
  secondaryText?: string;
  onSecondarySubmit?: () => unknown;
  /** Names the step in the event of "Complete later". */
  sourceScreen?: string;
  /** false: "Complete later" doesn't leave for the home. */
  skipOnSecondaryPress?: boolean;
}

/** What every step is given. */
export interface StepProps<Params extends object = object> {
  navigateToKYCScreen: NavigateToKYCScreen;
  /** The step's main button. */
  footer: (props: StepFooterProps) => ReactNode;
  /** Links and other screens may open a step with less than it hopes for. */
  route: { name?: string; params?: Partial<Params> };
}

/** Among the parameters of every step that another one has opened. */
export interface ArrivalParams {
  isPreviousScreen: boolean;
  portfolioType: string;
}

export type ComponentsMap = readonly {
  sourceScreen: RouteName;
  component: ComponentType<StepProps>;
}[];
