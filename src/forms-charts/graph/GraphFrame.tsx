import type { ReactNode, Ref } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type ComposedGesture, GestureDetector } from 'react-native-gesture-handler';

import { XLabels } from './XLabels';

/** What every graph takes besides its data. */
export interface GraphFrameProps {
  /** Of the canvas, which is as wide as its container and 180 high. */
  style?: StyleProp<ViewStyle>;
  /** Of the canvas with the labels under it. */
  containerStyle?: StyleProp<ViewStyle>;
  xLabels?: readonly string[];
  /** Texts of the kit; the older look is for screens that are dark in both themes. */
  renderBrLabels?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** At both ends of the labels, for graphs that reach the edges of the screen. */
  labelPadding?: number;
  /** Read out instead of the sentence with the graph's values, for example while amounts are hidden. */
  'aria-label'?: string;
  testID?: string;
}

interface FrameProps extends GraphFrameProps {
  ref?: Ref<View>;
  onLayout: (event: LayoutChangeEvent) => void;
  gesture?: ComposedGesture;
  children: ReactNode;
}

export function GraphFrame({
  ref,
  style,
  containerStyle,
  xLabels,
  renderBrLabels = true,
  labelStyle,
  labelPadding,
  onLayout,
  gesture,
  children,
  'aria-label': label,
  testID,
}: FrameProps) {
  const canvas = (
    <View
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
      style={[styles.canvas, style]}
      onLayout={onLayout}
    >
      {children}
    </View>
  );
  return (
    <View ref={ref} testID={testID} style={containerStyle}>
      {gesture ? (
        // In a browser, too, a finger that moves up or down scrolls the page.
        <GestureDetector gesture={gesture} touchAction="pan-y">
          {canvas}
        </GestureDetector>
      ) : (
        canvas
      )}
      <XLabels
        labels={xLabels}
        labelStyle={labelStyle}
        labelPadding={labelPadding}
        renderBrComponent={renderBrLabels}
      />
    </View>
  );
}

const styles = StyleSheet.create({ canvas: { height: 180 } });
