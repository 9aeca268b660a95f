import type { ReactNode } from 'react';

export interface ModalLayerProps {
  /** What a screen reader calls it. */
  label?: string;
  /** The back key or gesture; Escape in a browser. */
  onRequestClose: () => void;
  children: ReactNode;
}
