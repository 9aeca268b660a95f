import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTopInset } from '@/ui/bars/useTopInset';
import { Announced } from '@/ui/feedback/Announced';
import { AppText } from '@/ui/text/AppText';
import { getColor, getSpacing } from '@/ui/theme/appTheme';

import { BAR_HEIGHT } from './PortfolioAppBar';

interface TopTextBarProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  centered?: boolean;
}

/** A message that covers the app bar. */
export function TopTextBar(props: TopTextBarProps) {
  return <TopBarContent {...props} top={useTopInset()} />;
}

function TopBarContent({
  top,
  children,
  style,
  centered = false,
}: TopTextBarProps & { top: number }) {
  return (
    <View
      pointerEvents="none"
      style={[styles.bar, { paddingTop: top, minHeight: top + BAR_HEIGHT }, style]}
    >
      <Announced>
        <AppText variant="body2" color="BT.1" centered={centered} style={styles.text}>
          {children}
        </AppText>
      </Announced>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 2,
    width: '100%',
    justifyContent: 'center',
    paddingBottom: getSpacing('xs'),
    paddingHorizontal: getSpacing('l'),
    backgroundColor: getColor('B.4'),
  },
  text: { marginTop: getSpacing(Platform.OS === 'ios' ? 'xxxs' : 'xs') },
});
