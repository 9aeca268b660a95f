import { createContext, type ReactNode, use, useState } from 'react';

type MaturitySheet =
  | 'explanation'
  | 'options'
  | 'tenor'
  | 'target'
  | 'crossCurrency'
  | 'otherOptions'
  | 'brokerage'
  | 'idleFunds';

interface OpenSheet {
  sheet: MaturitySheet | undefined;
  openSheet: (sheet: MaturitySheet) => void;
  closeSheet: () => void;
}

const Context = createContext<OpenSheet | null>(null);

/** Keeps which sheet about maturity is open: one at a time, from the page's content or from the bar below it. */
export function MaturitySheetProvider({ children }: { children: ReactNode }) {
  const [sheet, setSheet] = useState<MaturitySheet>();
  return (
    <Context value={{ sheet, openSheet: setSheet, closeSheet: () => setSheet(undefined) }}>
      {children}
    </Context>
  );
}

export function useMaturitySheet() {
  const open = use(Context);
  if (!open) throw new Error('There is no MaturitySheetProvider around this component.');
  return open;
}
