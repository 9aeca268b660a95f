import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where there is no status bar, as in a browser, a title would touch the edge. */
const LEAST_INSET = 12;

/** Height of the status bar or notch. All bars of this folder make room for it themselves. */
export const useTopInset = () => Math.max(useSafeAreaInsets().top, LEAST_INSET);

export { useTopInset as useSafeAreaTopInset };
