import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones hand the keys of a real keyboard to text fields only. */
export function useArrowKeys(_area: RefObject<View | null>, _onStep: (step: 1 | -1) => void) {}
