import { createContext, type ReactNode, use, useState } from 'react';

interface Masking {
  isMasked: boolean;
  setMasked: (isMasked: boolean) => void;
}

const MaskedContext = createContext<Masking>({ isMasked: false, setMasked: () => {} });

interface MaskedContextProviderProps {
  /** Only how it begins. */
  masked?: boolean;
  children: ReactNode;
}

/** Lets one button hide all amounts of a page. */
export function MaskedContextProvider({ masked = false, children }: MaskedContextProviderProps) {
  const [isMasked, setMasked] = useState(masked);
  return <MaskedContext value={{ isMasked, setMasked }}>{children}</MaskedContext>;
}

export const useMaskedContext = () => use(MaskedContext);
