import { Suspense } from 'react';

import { screenOf } from '@/app/navigation/screenOf';
import { SHOW_NETWORK_CALLS } from '@/constants/build';

import { devtools } from './devtools';

const DevOverlay =
  devtools && SHOW_NETWORK_CALLS ? screenOf(devtools, 'DevOverlay').screen : undefined;

/** The developer menu and what else lies above every screen, where the build shows it. */
export const LazyDevOverlay = () =>
  DevOverlay ? (
    <Suspense>
      <DevOverlay />
    </Suspense>
  ) : null;
