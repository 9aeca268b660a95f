import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { LiveCameraProps } from './LiveCamera.types';
import { pickers } from './pickers';

// Pages that aren't served securely have no `mediaDevices` at all.
const openCamera = async (facing: LiveCameraProps['facing']) =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: facing === 'front' ? 'user' : 'environment', width: { ideal: 1920 } },
  });

const close = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

async function choosePicture() {
  const { assets: [picture] = [], error } = await pickers.takePhoto();
  if (error) throw new Error('The picture could not be read', { cause: error });
  return picture && (await fetch(picture.uri)).blob();
}

async function toJpeg(source: ImageBitmapSource) {
  const picture = await createImageBitmap(source);
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  picture.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
}

export function LiveCamera({ facing, isActive, onUnavailable, ref }: LiveCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const lastPhoto = useRef('');
  const fallBack = useEffectEvent(() => onUnavailable({ asksForFile: true }));

  useEffect(() => {
    const element = video.current;
    if (!isActive || !element) return undefined;
    let isWanted = true;
    const opening = openCamera(facing).then(
      (stream) => {
        if (isWanted) element.srcObject = stream;
        return stream;
      },
      () => {
        if (isWanted) fallBack();
        return undefined;
      },
    );
    return () => {
      isWanted = false;
      element.srcObject = null;
      void opening.then((stream) => stream && close(stream));
    };
  }, [facing, isActive]);
  useEffect(() => () => URL.revokeObjectURL(lastPhoto.current), []);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const source = video.current?.srcObject ? video.current : await choosePicture();
      if (!source) return undefined;
      const uri = URL.createObjectURL(await toJpeg(source));
      URL.revokeObjectURL(lastPhoto.current);
      lastPhoto.current = uri;
      // A browser's address names no file; it ignores the fragment that does.
      return { uri, path: `${uri}#/photo-${Date.now()}.jpg` };
    },
  }));

  return (
    <video
      ref={video}
      aria-hidden
      autoPlay
      muted
      playsInline
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: facing === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  );
}
