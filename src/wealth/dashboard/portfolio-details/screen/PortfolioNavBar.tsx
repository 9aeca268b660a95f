import { type ReactNode, useState } from 'react';
import { type NativeScrollEvent, View } from 'react-native';
import {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { PortfolioAppBar, type PortfolioIdentity } from './PortfolioAppBar';

export interface PortfolioNavBarProps extends PortfolioIdentity {
  /** Draws the content. `scrollHandler` goes to its scroll view, the height is its top padding. */
  children: (bar: {
    scrollHandler: ReturnType<typeof useAnimatedScrollHandler>;
    initialAppBarHeight: number;
  }) => ReactNode;
  /** Or its theme, where it has one. */
  portfolioType?: string;
  /** An offset of the owner's that the bar follows instead of its own. */
  yOffsetValue?: SharedValue<number>;
  /** Runs on the UI thread: a worklet. */
  onScroll?: (event: NativeScrollEvent) => void;
  testID?: string;
}

/** Content under a portfolio's bar. */
export function PortfolioNavBar({
  children,
  portfolioType = '',
  yOffsetValue,
  onScroll,
  testID,
  ...identity
}: PortfolioNavBarProps) {
  const styles = useStyles();
  const [initialAppBarHeight, setHeight] = useState(0);
  const icon = useAppSelector(
    (state) => getPortfolioNameAndIconByType(state, portfolioType).iconV2,
  );
  const hasReskin = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.CM_CARDS_RESKIN),
  );
  const ownOffset = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler((event) => {
    ownOffset.set(event.contentOffset.y);
    onScroll?.(event);
  });
  return (
    <View testID={testID} style={styles.page}>
      {/* First, since that is where the keyboard's way through the page begins. */}
      <View
        pointerEvents="box-none"
        style={styles.bar}
        onLayout={({ nativeEvent: { layout } }) => setHeight((last) => layout.height || last)}
      >
        <PortfolioAppBar
          {...identity}
          icon={icon}
          offsetY={yOffsetValue ?? ownOffset}
          isReskinned={Boolean(hasReskin) && getIsGuaranteedPortfolio(portfolioType)}
        />
      </View>
      {children({ scrollHandler, initialAppBarHeight })}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  page: { flex: 1 },
  bar: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
}));
