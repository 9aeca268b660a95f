import { act } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';

import { OTHER_PAGE } from './renderScreen';
import { settle } from './settle';

/** Something happens while the customer looks at another page. Then they come back. */
export async function whileAway(happen: () => void) {
  act(() => navigation.navigate(OTHER_PAGE));
  happen();
  act(() => navigationRef.goBack());
  await settle();
}
