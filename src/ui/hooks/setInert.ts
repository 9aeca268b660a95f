import { Platform, type View } from 'react-native';

/** In browsers the focus would still reach what is only hidden from sight and from screen readers. */
export function setInert(view: View | null, isInert: boolean) {
  if (view && Platform.OS === 'web') (view as unknown as HTMLElement).inert = isInert;
}

/**
 * For whole pages that lie beneath another. A browser leaves them alone meanwhile, however often they change, and
 * shows them again as they were: to make a long page inert takes it longer than to draw the next one.
 */
export function setCovered(view: View | null, isCovered: boolean) {
  if (!view || Platform.OS !== 'web') return;
  const { style } = view as unknown as HTMLElement;
  if ('contentVisibility' in style) style.contentVisibility = isCovered ? 'hidden' : 'visible';
  else setInert(view, isCovered);
}
