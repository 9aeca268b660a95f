import type { ImageURISource } from 'react-native';

/** The source of a picture that is only served with certain headers. A phone's image view sends them itself. */
export const useGuardedPicture = (source: ImageURISource | undefined, _onError: () => void) =>
  source;
