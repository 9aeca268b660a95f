import type { TabStorage } from './tabStorage.types';

/** A phone has none and needs none: its storage is encrypted. */
export const tabStorage: TabStorage | undefined = undefined;
