const NOTHING = { composed: undefined as string | undefined, compose: (_text: string) => {} };

/** Phones see to it themselves. */
export const useComposition = () => NOTHING;
