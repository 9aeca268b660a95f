import { View, type ViewStyle } from 'react-native';

import { getColor } from '@/ui/theme/appTheme';

type Margins = Pick<
  ViewStyle,
  | 'marginVertical'
  | 'marginHorizontal'
  | 'marginLeft'
  | 'marginRight'
  | 'marginTop'
  | 'marginBottom'
>;

interface DividerProps extends Margins {
  direction?: 'horizontal' | 'vertical';
  /** A reference such as "BT.1", or a colour. */
  color?: string;
  thickness?: number;
  borderBottomWidth?: number;
  borderEndWidth?: number;
  style?: ViewStyle;
}

/** The brokerage's line, across its parent or down it. */
export function Divider({
  direction = 'horizontal',
  color = '#EBEAF7',
  thickness,
  borderBottomWidth,
  borderEndWidth,
  style,
  ...margins
}: DividerProps) {
  const size =
    direction === 'horizontal'
      ? { width: '100%' as const, height: thickness ?? borderBottomWidth ?? 1 }
      : { height: '100%' as const, width: thickness ?? borderEndWidth ?? 1 };
  return (
    <View testID="divider" style={[{ backgroundColor: getColor(color) }, size, margins, style]} />
  );
}
