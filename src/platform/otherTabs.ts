import type { OtherTabs } from './otherTabs.types';

/** A phone shows the app once. */
export const otherTabs: OtherTabs | undefined = undefined;
