/*
 * Lays two arrows over each other in a small square and leaves their visibility to the caller's
 * animated styles. Both stay mounted, so a change of direction needs no new render here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';

import { CHANGE_LOOKS } from './changeLooks';

const SIZE = 12;
const { positive, negative } = CHANGE_LOOKS;

interface ChangeIndicatorViewProps {
  /** They decide which of the two shows. */
  animatedStyle: Record<'upIconStyle' | 'downIconStyle', StyleProp<AnimatedStyle<ViewStyle>>>;
  style?: StyleProp<ViewStyle>;
}

/** An arrow up and an arrow down in one place. */
export function ChangeIndicatorView({ animatedStyle, style }: ChangeIndicatorViewProps) {
  // Absolutely placed children give their parent no size, so the box must state its own or it
  // would collapse in a row.
  return (
    <View style={[{ width: SIZE, height: SIZE }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, animatedStyle.upIconStyle]}>
        <ZUIIcon source={positive.icon} size={SIZE} color={positive.color} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, animatedStyle.downIconStyle]}>
        <ZUIIcon source={negative.icon} size={SIZE} color={negative.color} />
      </Animated.View>
    </View>
  );
}
