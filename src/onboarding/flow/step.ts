import type { ComponentType } from 'react';

import type { RouteName } from '@/constants/routes';
import type { Translations } from '@/localisation/strings';

/** What the next step may depend on. What a step passes along wins over what the store knows. */
export interface OnboardingScreenContext {
  strings: Translations['drawer_and_flow_screen'];
  emailVerified?: boolean;
  /** Google and Apple are offered. */
  social_signin?: boolean;
  /** The address is to be changed before it is verified. */
  isEditEmail?: boolean;
  isEditNumber?: boolean;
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

interface StepMove {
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
}

/** What every step is given. */
export interface StepProps<Params extends object = object> {
  navigateToKYCScreen: NavigateToKYCScreen;
  /** The step's main button. */
  footer: ComponentType<StepFooterProps>;
  /** Links and other screens may open a step with less than it hopes for. */
  route: { params?: Partial<Params> };
}

export type ComponentsMap = readonly {
  sourceScreen: RouteName;
  component: ComponentType<StepProps>;
}[];
