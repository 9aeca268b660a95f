import { createContext, use } from 'react';

import { createMemory, useMemory } from './memory';
import type { Args } from './story.types';

interface StoryWithArgs {
  id: string;
  initialArgs: Args;
}

/** The story that is shown. */
export const StoryContext = createContext<StoryWithArgs>({ id: '', initialArgs: {} });

/** What the controls and the stories themselves have changed, by story. */
const changedArgs = createMemory<Partial<Record<string, Args>>>({});

/** The current arguments of the story that is shown, and how it or a control changes them. */
export function useArgs<Values extends object = Args>() {
  const { id, initialArgs } = use(StoryContext);
  const changed = useMemory(changedArgs)[id];
  const write = (args?: Args) => changedArgs.set({ ...changedArgs.get(), [id]: args });
  return {
    args: { ...initialArgs, ...changed } as Partial<Values>,
    updateArgs: (values: Partial<Values>) => write({ ...changedArgs.get()[id], ...values }),
    resetArgs: () => write(undefined),
  };
}
