import { Platform, type View } from 'react-native';

/** In browsers the focus would still reach what is only hidden from sight and from screen readers. */
export function setInert(view: View | null, isInert: boolean) {
  if (view && Platform.OS === 'web') (view as unknown as HTMLElement).inert = isInert;
}
