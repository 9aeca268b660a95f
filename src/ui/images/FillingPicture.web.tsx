import { useState } from 'react';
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
  const [missing, setMissing] = useState<string>();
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
  // Browsers draw a broken picture in its place.
  if (uri === missing) return null;
  return (
    <img
      src={uri}
      alt=""
      draggable={false}
      style={{ ...style, objectFit: 'cover' }}
      onLoad={onLoad}
      onError={() => {
        setMissing(uri);
        onError(uri);
      }}
    />
  );
}
