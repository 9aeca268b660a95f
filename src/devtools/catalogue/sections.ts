/*
 * Turns each story module into a titled section, once, when this module is first loaded. Settings
 * of the default export are merged with those of each story, and the story gets its id and
 * starting arguments.
 */
import type { ComponentType } from 'react';

import { getStories } from './getStories';
import type { Args, ArgTypes, StoryModule } from './story.types';

/** "AtTheme" becomes "At Theme". */
const nameOf = (exportName: string) => exportName.replace(/([a-z])([A-Z])/g, '$1 $2');

const defaultsOf = (argTypes: ArgTypes): Args =>
  Object.fromEntries(
    Object.entries(argTypes)
      .filter(([, { defaultValue }]) => defaultValue !== undefined)
      .map(([name, { defaultValue }]) => [name, defaultValue]),
  );

function sectionOf({ default: description, ...stories }: StoryModule) {
  const { title, notes, decorators = [] } = description;
  return {
    title,
    stories: Object.entries(stories).flatMap(([exportName, story]) => {
      // Exports that aren't functions, such as constants, are no stories.
      if (typeof story !== 'function') return [];
      const argTypes = { ...description.argTypes, ...story.argTypes };
      // Changed arguments are stored under this id, so title and export name have to be unique
      // together. In `initialArgs` later spreads win: given 1 as default, 2 by the module and 3 by
      // the story, it starts with 3.
      return {
        id: `${title}/${exportName}`,
        title,
        name: story.storyName ?? nameOf(exportName),
        Component: story as ComponentType<Args>,
        argTypes,
        initialArgs: { ...defaultsOf(argTypes), ...description.args, ...story.args },
        decorators,
        notes,
      };
    }),
  };
}

/** The story list: a section for each module. */
export const sections = getStories().map(sectionOf);

export type CatalogueStory = (typeof sections)[number]['stories'][number];
