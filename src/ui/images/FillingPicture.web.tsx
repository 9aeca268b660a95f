import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppImage, useSource } from './AppImage';
import type { FillingPictureProps } from './FillingPicture.types';

const style = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/**
 * A small picture that covers its parent and that long lists can afford. The usual one draws itself several times to be
 * ready for a transition, which costs as much as the rest of a row.
 */
export function FillingPicture(props: FillingPictureProps) {
  const { uri, onLoad, onError } = props;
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
  return <PlainPicture {...props} />;
}

/** Stands in the page only when it is ready: browsers lay out what is still missing, and draw what stays away. */
function PlainPicture({ uri, onLoad, onError }: FillingPictureProps) {
  const [ready, setReady] = useState<string>();
  const tell = useEffectEvent((hasLoaded: boolean) => {
    if (!hasLoaded) return onError(uri);
    setReady(uri);
    onLoad();
  });
  useEffect(() => {
    let isWanted = true;
    const picture = new Image();
    picture.src = uri;
    const settle = (hasLoaded: boolean) => {
      if (isWanted) startTransition(() => tell(hasLoaded));
    };
    picture.decode().then(
      () => settle(true),
      // Some browsers can't decode every picture that they can draw.
      () => settle(picture.naturalWidth > 0),
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);
  if (uri !== ready) return null;
  return <img src={uri} alt="" draggable={false} style={{ ...style, objectFit: 'cover' }} />;
}
