import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { snapPoint } from '@/ui/wrappers/snapping';

/** A phone of usual size is 380 wide. */
export const REM = deviceUtils.width / 380;
export const CARD_WIDTH = 306 * REM;
export const CARD_HEIGHT = deviceUtils.height * (deviceUtils.isIOS ? 0.69 : 0.73);
export const SEPARATOR_WIDTH = 24 * REM;

interface OverviewCardWrapperProps {
  touchable?: boolean;
  onPress?: PressHandler;
  /** What a press does, where the card's texts don't say it. */
  'aria-label'?: string;
  testID?: string;
  children?: ReactNode;
}

/** The frame of the tall cards that stand side by side. */
export function OverviewCardWrapper({
  touchable = false,
  onPress,
  'aria-label': label,
  testID,
  children,
}: OverviewCardWrapperProps) {
  const styles = useStyles();
  return (
    <View style={[styles.frame, snapPoint]}>
      <AnimatedRipple
        // It holds buttons of its own.
        role="link"
        aria-label={label}
        scale={1}
        testID={testID}
        onPress={touchable ? onPress : undefined}
        style={styles.content}
      >
        {children}
        <Landscape />
      </AnimatedRipple>
    </View>
  );
}

function Landscape() {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View pointerEvents="none" style={styles.landscape}>
      <SVGExt width="100%" height="100%" viewBox="0 0 340 48" preserveAspectRatio="none">
        <Path d="M0 24c60-24 110-20 170-6s120 12 170-8v38H0z" fill={colors.primaryContainerLow} />
        <Path d="M0 38c70-18 130-12 190-4s110 4 150-6v20H0z" fill={colors.primaryContainer} />
      </SVGExt>
    </View>
  );
}

export const CardSeperator = () => <View style={{ width: SEPARATOR_WIDTH }} />;
export const CardFooterSeperator = () => <View style={{ width: 30 * REM }} />;

const useStyles = makeStyles(({ card, spacing }) => ({
  frame: {
    ...card,
    width: CARD_WIDTH,
    minHeight: CARD_HEIGHT,
    zIndex: 10,
  },
  content: {
    flexGrow: 1,
    alignItems: 'flex-start',
    paddingHorizontal: spacing.s4,
    borderRadius: spacing.s2,
    overflow: 'hidden',
  },
  landscape: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 48,
    width: deviceUtils.width - 40,
  },
}));
