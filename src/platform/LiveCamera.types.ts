import type { Ref } from 'react';

export interface Photo {
  /** Ends with the name of a JPEG file. */
  path: string;
  /** For showing it. */
  uri: string;
}

export interface LiveCameraHandle {
  /** Without flash. Answers nothing where the customer had to choose a picture, and didn't. */
  takePhoto(): Promise<Photo | undefined>;
}

export interface LiveCameraProps {
  facing: 'back' | 'front';
  /** The camera is given back to the system while this is false. */
  isActive: boolean;
  /** There is no live picture. With `asksForFile`, taking a photo lets the customer choose one. */
  onUnavailable: (fallback: { asksForFile: boolean }) => void;
  ref: Ref<LiveCameraHandle>;
}
