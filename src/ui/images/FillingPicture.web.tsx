import { StyleSheet } from 'react-native';

import { AppImage, useSource } from './AppImage';
import type { FillingPictureProps } from './FillingPicture.types';

const style = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/**
 * A small picture that covers its parent and that long lists can afford. The usual one draws itself several times to be
 * ready for a transition, which costs as much as the rest of a row.
 */
export function FillingPicture({ uri, onLoad, onError }: FillingPictureProps) {
  const source = useSource({ uri });
  // Test environments ask for a header, which a plain picture can't send.
  if (typeof source === 'object' && source && 'headers' in source) {
    return (
      <AppImage
        source={{ uri }}
        style={StyleSheet.absoluteFill}
        onLoad={onLoad}
        onError={({ error }) => onError(error)}
      />
    );
  }
  return (
    <img
      src={uri}
      alt=""
      draggable={false}
      style={{ ...style, objectFit: 'cover' }}
      onLoad={onLoad}
      onError={() => onError(uri)}
    />
  );
}
