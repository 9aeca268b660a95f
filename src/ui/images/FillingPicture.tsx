import { StyleSheet } from 'react-native';

import { AppImage } from './AppImage';
import type { FillingPictureProps } from './FillingPicture.types';

/** A small picture that covers its parent and that long lists can afford. */
export function FillingPicture({ uri, onLoad, onError }: FillingPictureProps) {
  return (
    <AppImage
      source={{ uri }}
      style={StyleSheet.absoluteFill}
      onLoad={onLoad}
      onError={({ error }) => onError(error)}
    />
  );
}
