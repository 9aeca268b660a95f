import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';

import { app } from './app';
import { auth } from './auth';
import { basket } from './basket';
import { discover } from './discover';
import { egiro } from './egiro';
import { funding } from './funding';
import { goalsKids } from './goals-kids';
import { guaranteedCash } from './guaranteed-cash';
import { home } from './home';
import { onboarding } from './onboarding';
import { portfolio } from './portfolio';
import { settingsAccount } from './settings-account';
import { settingsPricing } from './settings-pricing';
import { settingsPromotions } from './settings-promotions';
import { srs } from './srs';
import { trade } from './trade';
import { wealth } from './wealth';

/** A rare state that can be switched on for a customer; some hold for everybody. */
export type Situation = (world: World, customer: Customer) => void;

export const situations: Record<string, Situation> = {
  ...app,
  ...auth,
  ...basket,
  ...discover,
  ...egiro,
  ...guaranteedCash,
  ...funding,
  ...goalsKids,
  ...home,
  ...onboarding,
  ...portfolio,
  ...settingsAccount,
  ...settingsPricing,
  ...settingsPromotions,
  ...trade,
  ...srs,
  ...wealth,
};
