import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { surfaces } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { SafeAreaViewFixed } from './SafeAreaViewFixed';

const { from, to } = surfaces.brandGradient;

interface HeaderGradientProps {
  /** "up" lets the page below rise into the header with rounded corners. */
  variant?: 'down' | 'up';
  pageBgColor?: string;
  children?: ReactNode;
}

/** The brand's colours behind a screen's header. */
export function HeaderGradient({ variant = 'down', pageBgColor, children }: HeaderGradientProps) {
  const { colors, radius, spacing } = useTheme();
  return (
    <LinearGradient
      colors={[from, to]}
      // From left to right, through a point right of the middle.
      start={{ x: 0.2, y: 0.7 }}
      end={{ x: 1.2, y: 0.7 }}
      style={
        variant === 'down' && {
          overflow: 'hidden',
          borderBottomLeftRadius: spacing.l,
          borderBottomRightRadius: spacing.l,
        }
      }
    >
      <SafeAreaViewFixed edges={['top']}>{children}</SafeAreaViewFixed>
      {variant === 'up' && (
        <View
          style={{
            height: spacing.xxxl,
            marginBottom: -spacing.s,
            borderTopLeftRadius: radius.xxl,
            borderTopRightRadius: radius.xxl,
            backgroundColor: pageBgColor ?? colors.N[1],
          }}
        />
      )}
    </LinearGradient>
  );
}

/** The gradient's height, whatever that of the page. */
const SPAN = 650;

/** Fills its parent with the brand's colours, which change in its upper part only. @public */
export function TopBgGradient() {
  const [height, setHeight] = useState(SPAN);
  return (
    <LinearGradient
      colors={[from, to]}
      locations={[0.1, 0.8]}
      start={{ x: 0.5, y: 0 }}
      end={{ x: 1, y: SPAN / height }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || SPAN)}
      style={StyleSheet.absoluteFill}
    />
  );
}
