import { Screen } from 'react-native-screens';

import type { KeptPageProps } from './KeptPage.types';

export { ScreenContainer as KeptPages } from 'react-native-screens';

/** One of several pages in the same place. Phones take it out of the window while another is open. */
export function KeptPage({ isOpen, style, children }: KeptPageProps) {
  return (
    <Screen activityState={isOpen ? 2 : 0} aria-hidden={!isOpen} style={style}>
      {children}
    </Screen>
  );
}
