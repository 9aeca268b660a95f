import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** An animated value as state, for what only a render can change. */
export function useSharedState<Value extends string | number | boolean | null>(
  shared: SharedValue<Value>,
): Value {
  const [state, setState] = useState(() => shared.get());
  useAnimatedReaction(
    () => shared.get(),
    (value) => scheduleOnRN(setState, value),
    [shared],
  );
  return state;
}
