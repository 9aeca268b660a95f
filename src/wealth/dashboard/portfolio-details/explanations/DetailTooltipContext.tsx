import { createContext, type ReactNode, useState } from 'react';

interface Registry {
  /** Keys of `performance_screen.overview_modal`, in the order in which their figures appeared. */
  fields: readonly string[];
  addField: (field: string) => void;
  removeField: (field: string) => void;
}

export const DetailTooltipContext = createContext<Registry>({
  fields: [],
  addField: () => {},
  removeField: () => {},
});

/** Keeps track of the figures on the screen that have an explanation. */
export function DetailTooltipContextProvider({ children }: { children: ReactNode }) {
  const [fields, setFields] = useState<readonly string[]>([]);
  const addField = (field: string) =>
    setFields((held) => (held.includes(field) ? held : [...held, field]));
  const removeField = (field: string) => setFields((held) => held.filter((one) => one !== field));
  return (
    <DetailTooltipContext value={{ fields, addField, removeField }}>
      {children}
    </DetailTooltipContext>
  );
}
