import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { LastUpdatedText } from './LastUpdatedText';

interface CompositionTabContainerProps extends Pick<
  BrandSceneProps,
  'updateOffsetY' | 'offsetY' | 'paddingTop' | 'ref'
> {
  tabKey: string;
  lastUpdatedDate?: string | null;
  children?: ReactNode;
}

/** Scrolls the body of one tab under the collapsing header of `BrandTabWrapper`. */
export function CompositionTabContainer({
  tabKey,
  paddingTop,
  lastUpdatedDate,
  children,
  ...header
}: CompositionTabContainerProps) {
  const styles = useStyles();
  const { height } = useFrame();
  const scene = useTabScene({ ...header, route: { key: tabKey } });
  return (
    <Animated.ScrollView
      {...scene}
      // What it holds may have nothing that a keyboard could stop at.
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop }}
    >
      {/* Tall enough for the header to collapse over a short tab too. */}
      <View style={[styles.body, { minHeight: height }]}>
        {children}
        <LastUpdatedText lastUpdatedDate={lastUpdatedDate} style={styles.date} />
      </View>
    </Animated.ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { marginHorizontal: spacing.s4, paddingBottom: spacing.s10 },
  date: { marginTop: spacing.s6 },
}));
