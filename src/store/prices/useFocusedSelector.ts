import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

/**
 * Reads the store while the screen is in front. Behind another one it keeps the last value, and the store's changes
 * cost nothing. A component that starts behind another screen gets nothing until its own comes to the front.
 */
export function useFocusedSelector<Selected>(
  selector: (state: RootState) => Selected,
  isEqual?: (a: Selected | undefined, b: Selected | undefined) => boolean,
): Selected | undefined {
  const isFocused = useIsFocused();
  const kept = useRef<Selected>(undefined);
  const selected = useAppSelector(
    isFocused ? selector : (): Selected | undefined => kept.current,
    isEqual,
  );
  useEffect(() => {
    kept.current = selected;
  });
  return selected;
}
