import type { ComponentType, ReactNode } from 'react';

/** The current values of a story's arguments, by name. */
export type Args = Record<string, unknown>;

export type ControlKind = 'radio' | 'select' | 'boolean' | 'text' | 'number' | 'color' | 'object';

/** How the controls panel changes an argument. */
export interface ArgType {
  control?: ControlKind | { type: ControlKind; min?: number; max?: number };
  /** In place of `control`: only what kind of value it is. */
  type?: 'number' | 'boolean';
  /** Of radio and select controls, in order. */
  options?: readonly unknown[];
  defaultValue?: unknown;
}

export type ArgTypes = Record<string, ArgType>;

/** Gets the story as its children, and shows it with something around it. */
export type Decorator = ComponentType<{ children: ReactNode }>;

/** The default export of a story module. Each of its other exports is a story. */
export interface StoryDescription {
  title: string;
  component: ComponentType<never>;
  argTypes?: ArgTypes;
  /** The values that its stories begin with. */
  args?: object;
  decorators?: readonly Decorator[];
  /** For the notes panel. */
  notes?: string;
}

interface StorySettings {
  /** More controls, for this story only. */
  argTypes?: ArgTypes;
  /** Otherwise it is called after its export. */
  storyName?: string;
}

/** Shows a component with the current arguments. It may keep a state, which lasts while it is shown. */
export interface Story<Values = object> extends StorySettings {
  (args: Values): ReactNode;
  /** They win over those of the module. */
  args?: Partial<Values>;
}

interface AnyStory extends StorySettings {
  (args: never): ReactNode;
  args?: object;
}

export interface StoryModule {
  default: StoryDescription;
  [exportName: string]: StoryDescription | AnyStory;
}
