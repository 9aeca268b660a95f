import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the status bar or notch. All bars of this folder make room for it themselves. */
export const useTopInset = () => useSafeAreaInsets().top;

export { useTopInset as useSafeAreaTopInset };
