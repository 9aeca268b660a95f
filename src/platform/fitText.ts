import type { Ref } from 'react';
import type { Text } from 'react-native';

/** Phones shrink a line by themselves where `adjustsFontSizeToFit` is set. */
export const fitText: Ref<Text> | undefined = undefined;
