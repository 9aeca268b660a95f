import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type Edge = 'top' | 'bottom' | 'left' | 'right';

interface SafeAreaViewFixedProps extends ViewProps {
  /** All of them unless told; null is none. */
  edges?: readonly Edge[] | null;
}

/** Keeps its content clear of notches and system bars. */
export function SafeAreaViewFixed({
  edges = ['top', 'bottom', 'left', 'right'],
  style,
  ...rest
}: SafeAreaViewFixedProps) {
  const insets = useSafeAreaInsets();
  const insetOf = (edge: Edge) => (edges?.includes(edge) ? insets[edge] : 0);
  return (
    <View
      {...rest}
      style={[
        {
          paddingTop: insetOf('top'),
          paddingBottom: insetOf('bottom'),
          paddingLeft: insetOf('left'),
          paddingRight: insetOf('right'),
        },
        style,
      ]}
    />
  );
}
