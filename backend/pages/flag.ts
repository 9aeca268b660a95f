import * as flags from 'country-flag-icons/string/3x2';

const drawings: Readonly<Partial<Record<string, string>>> = { ...flags, UCITS: flags.EU };

/** "flag-sg.svg" is a flag, as far as there is one. */
export const drawFlag = (file: string) =>
  drawings[(/^flag-(\w+)\./.exec(file)?.[1] ?? '').toUpperCase()];
