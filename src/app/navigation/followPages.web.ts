import type { Role } from 'react-native';

/** Below the page's name, which `focusPages` makes the first. */
export const useHeading = (role?: Role) => role === 'heading' && { 'aria-level': 2 };

/** Not part of the start: nobody has gone anywhere yet. */
export function followPages() {
  const following = import('./pageFocus.web').then(({ focusPages }) => focusPages());
  return () => void following.then((stop) => stop());
}
