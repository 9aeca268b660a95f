import type { RefObject } from 'react';
import type { View } from 'react-native';

type UseHardwareKeys = (onKey: (key: string) => void) => RefObject<View | null> | undefined;

/** Phones hand the keys of a real keyboard to text fields only. */
export const useHardwareKeys: UseHardwareKeys = () => undefined;
