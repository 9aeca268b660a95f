import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of a graph's canvas; 0 until it is laid out. */
export function useCanvas() {
  const [canvas, setCanvas] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    setCanvas((now) => (now.width === width && now.height === height ? now : { width, height }));
  };
  return { canvas, onLayout, isMeasured: canvas.width >= 1 && canvas.height >= 1 };
}
