import { app } from './app';
import { auth } from './auth';
import { content } from './content';
import { devtools } from './devtools';
import { fundingAddFunds } from './funding-add-funds';
import { fundingRecurring } from './funding-recurring';
import { fundingWithdrawals } from './funding-withdrawals';
import { goalsKids } from './goals-kids';
import { home } from './home';
import { localisation } from './localisation';
import { onboardingAssessment } from './onboarding-assessment';
import { onboardingDeclarations } from './onboarding-declarations';
import { onboardingFlow } from './onboarding-flow';
import { onboardingIdentity } from './onboarding-identity';
import { services } from './services';
import { settings } from './settings';
import { store } from './store';
import { tradeBasketsStories } from './trade-baskets-stories';
import { tradeDiscover } from './trade-discover';
import { tradeHoldingsWatch } from './trade-holdings-watch';
import { tradeOrders } from './trade-orders';
import { tradeSecurity } from './trade-security';
import { wealthCatalogue } from './wealth-catalogue';
import { wealthCreate } from './wealth-create';
import { wealthDashboard } from './wealth-dashboard';
import { wealthGuaranteedCash } from './wealth-guaranteed-cash';
import { wealthInformation } from './wealth-information';

/**
 * Paths below the address of their service, by endpoint key. The request fills `{{name}}`.
 * A slash at the end, or none at the beginning, is there because callers join paths.
 */
export const ApiUrls = {
  ...app,
  ...auth,
  ...content,
  ...devtools,
  ...fundingAddFunds,
  ...fundingRecurring,
  ...fundingWithdrawals,
  ...goalsKids,
  ...home,
  ...localisation,
  ...onboardingAssessment,
  ...onboardingDeclarations,
  ...onboardingFlow,
  ...onboardingIdentity,
  ...services,
  ...settings,
  ...store,
  ...tradeBasketsStories,
  ...tradeDiscover,
  ...tradeHoldingsWatch,
  ...tradeOrders,
  ...tradeSecurity,
  ...wealthCatalogue,
  ...wealthCreate,
  ...wealthDashboard,
  ...wealthGuaranteedCash,
  ...wealthInformation,
};
export type EndpointKey = keyof typeof ApiUrls;

/** Each has an address of its own; "web" answers with pages, files and pictures. */
export type ServiceName = 'backend' | 'tavrel' | 'zentik' | 'web';
