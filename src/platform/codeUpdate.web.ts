import type { InstallCodeUpdate } from './codeUpdate.types';

/** A page is new with every load. */
export const installCodeUpdate: InstallCodeUpdate | undefined = undefined;
