import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Text } from 'react-native-svg';

import { useTheme } from '@/ui/theme/useTheme';

interface SingpassLogoProps {
  /** Its size; the word fits itself in. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function SingpassLogo({ style, testID }: SingpassLogoProps) {
  const { colors } = useTheme();
  return (
    <View accessible role="img" aria-label="Singpass" testID={testID} style={[size, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 69 14">
        <Text
          x={34.5}
          y={11}
          textAnchor="middle"
          fontFamily="Montserrat-Bold"
          fontSize={14}
          fill={colors.R02}
        >
          singpass
        </Text>
      </Svg>
    </View>
  );
}

const size = { width: 138, height: 28 };
