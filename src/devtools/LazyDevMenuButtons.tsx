import { type ComponentProps, lazy, Suspense } from 'react';

import { devtools } from './devtools';

const load = devtools;
const DevMenuButtons = load && lazy(async () => ({ default: (await load()).DevMenuButtons }));

/** The developer's row of the login screen. Draws nothing in store builds. */
export const LazyDevMenuButtons = (props: ComponentProps<NonNullable<typeof DevMenuButtons>>) =>
  DevMenuButtons ? (
    <Suspense>
      <DevMenuButtons {...props} />
    </Suspense>
  ) : null;
