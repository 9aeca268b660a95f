/*
 * Wraps the platform's camera and gives the scanner a single call, `onClick`, that never rejects
 * because of a failed photo. Failures are reported and passed to `onError`, and the caller gets
 * undefined.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { LiveCamera } from '@/platform/LiveCamera';
import type { LiveCameraHandle, LiveCameraProps, Photo } from '@/platform/LiveCamera.types';
import { captureException } from '@/services/crashReporting';

export interface CustomCameraHandle {
  /** Takes a photo with a plain path. Answers nothing when the camera fails. */
  onClick(): Promise<Photo | undefined>;
}

/**
 * `onError` tells of one failed photo, while `onUnavailable` comes from the camera itself.
 */
interface CustomCameraProps extends Pick<LiveCameraProps, 'onUnavailable'> {
  device: LiveCameraProps['facing'];
  onError?: () => void;
  ref?: Ref<CustomCameraHandle>;
}

/** The scanner's lowest layer. It runs only while its screen is in front. */
export function CustomCamera({ device, onUnavailable, onError, ref }: CustomCameraProps) {
  const camera = useRef<LiveCameraHandle>(null);
  const isFocused = useIsFocused();
  useImperativeHandle(ref, () => ({
    onClick: async () => {
      // Without a mounted camera the whole chain gives undefined, and `onError` isn't called.
      const photo = await camera.current?.takePhoto().catch((error: unknown) => {
        captureException(error);
        onError?.();
        return undefined;
      });
      return photo && { ...photo, path: photo.path.replace('file://', '') };
    },
  }));
  return (
    <View style={[StyleSheet.absoluteFill, { zIndex: -2 }]}>
      <LiveCamera ref={camera} facing={device} isActive={isFocused} onUnavailable={onUnavailable} />
    </View>
  );
}
