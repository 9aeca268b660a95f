/*
 * Measures its own width and scales the waves to it, keeping their aspect ratio.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { WAVES_ASPECT_RATIO, waves_bg as Waves } from './waves_bg';

/** A view with waves along its bottom edge, behind its children. */
export function WavesBgView({ children, onLayout, ...rest }: ViewProps) {
  // Zero until the first layout, so the waves have no size on the first render.
  const [width, setWidth] = useState(0);
  return (
    <View
      {...rest}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        // `onLayout` is kept out of `rest`, so the caller's handler runs only through this call.
        onLayout?.(event);
      }}
    >
      <Waves
        width={width}
        height={width / WAVES_ASPECT_RATIO}
        style={{ position: 'absolute', bottom: 0, left: 0 }}
      />
      {children}
    </View>
  );
}
