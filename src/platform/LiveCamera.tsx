import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { LiveCameraProps } from './LiveCamera.types';

/** The camera's picture, filling the box around it. The caller has asked for the permission. */
export function LiveCamera({ facing, isActive, onUnavailable, ref }: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 0.9 });
      if (!photo) throw new Error('The camera is not running');
      return { path: decodeURI(photo.uri), uri: photo.uri };
    },
  }));
  // Android stops a camera only when its view goes.
  if (!isActive) return null;
  return (
    <CameraView
      ref={camera}
      mode="picture"
      flash="off"
      facing={facing}
      style={StyleSheet.absoluteFill}
      onMountError={() => onUnavailable({ asksForFile: false })}
    />
  );
}
