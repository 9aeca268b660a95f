import { createContext, type ReactNode } from 'react';

/** What stands above the app's screens and has to be seen on every sheet that covers them, too. */
export const LayerNotice = createContext<ReactNode>(null);
