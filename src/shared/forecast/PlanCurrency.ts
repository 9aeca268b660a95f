import { createContext } from 'react';

/** A live portfolio's deposits are planned in its own currency. Without one, a forecast is in the region's. */
export const PlanCurrency = createContext<string | undefined>(undefined);
