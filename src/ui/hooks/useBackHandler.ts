import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackPress } from './backPress';

/** Hands the phone's back button to the screen while it is focused. True says that the press is dealt with. */
export function useBackHandler(handler: () => boolean, enabled = true) {
  useFocusEffect(
    useCallback(() => (enabled ? onBackPress(handler) : undefined), [handler, enabled]),
  );
}
