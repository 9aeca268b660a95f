import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const DRAG_DISTANCE = 10;

/** A browser ends a mouse's sideways drag with a click on what was dragged. This swallows it. */
export function useNoClickAfterDrag(area: RefObject<View | null>) {
  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let startX = 0;
    const start = ({ clientX }: PointerEvent) => {
      startX = clientX;
    };
    const swallow = (click: MouseEvent) => {
      const isByPointer = click.detail > 0;
      if (isByPointer && Math.abs(click.clientX - startX) > DRAG_DISTANCE) click.stopPropagation();
    };
    element?.addEventListener('pointerdown', start, options);
    element?.addEventListener('click', swallow, options);
    return () => listening.abort();
  }, [area]);
}
