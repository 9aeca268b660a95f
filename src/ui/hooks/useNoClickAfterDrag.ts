import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone a gesture cancels the press that it began as. */
export function useNoClickAfterDrag(_area: RefObject<View | null>) {}
