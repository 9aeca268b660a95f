import { createContext, type ReactNode, use, useState } from 'react';

import type { ProductEnum } from '@/constants/products';
import { type RouteName, Routes } from '@/constants/routes';
import type { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import type { Portfolio } from '@/store/portfolio/records';

/** What the screen that starts linking hands, past the bank's page, to the screen that ends it. */
export interface EgiroPayload {
  /** Known once the bank has sent the customer back. */
  mandateId?: string;
  /** How often the bank may say "pending" before the flow goes on without its approval. */
  maxStatusFetchAttempts?: number;
  portfolio?: Partial<Portfolio>;
  product?: ProductEnum;
  /** Where the flow began, for analytics. */
  entryPoint?: string;
}

/** What the success screen is opened with. */
export interface EgiroSuccessParams extends EgiroPayload {
  mandateStatus: MandateStatus;
  sourceScreen: typeof Routes.EGIRO_BANK_REDIRECTION;
}

interface EgiroFlow {
  successScreen?: RouteName;
  errorScreen?: RouteName;
  payload: EgiroPayload;
}

interface EgiroContext extends EgiroFlow {
  /** Keeps the payload unless one is given. */
  setEgiroRoutes: (flow: Partial<EgiroFlow>) => void;
  setEgiroPayload: (fields: EgiroPayload) => void;
  reset: () => void;
}

const DEFAULT_FLOW: EgiroFlow = {
  successScreen: Routes.NEW_BANK_LIST,
  errorScreen: Routes.MANDATE_ERROR_SCREEN,
  payload: {},
};

const Context = createContext<EgiroContext | undefined>(undefined);

/** Stands above the navigator: linking a bank account runs through several screens. */
export function EgiroProvider({ children }: { children: ReactNode }) {
  const [flow, setFlow] = useState(DEFAULT_FLOW);
  const value: EgiroContext = {
    ...flow,
    setEgiroRoutes: ({ successScreen, errorScreen, payload }) =>
      setFlow((last) => ({ successScreen, errorScreen, payload: payload ?? last.payload })),
    setEgiroPayload: (fields) =>
      setFlow((last) => ({ ...last, payload: { ...last.payload, ...fields } })),
    reset: () => setFlow(DEFAULT_FLOW),
  };
  return <Context value={value}>{children}</Context>;
}

export function useEgiro() {
  const context = use(Context);
  if (!context) throw new Error('useEgiro must be used within an EgiroProvider');
  return context;
}
