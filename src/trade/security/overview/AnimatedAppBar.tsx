/*
 * Draws the bar at the top of a security's page, which changes its look at one scroll offset. The
 * page owns the offset and shares it as an animated value; here it is reduced to a single flag
 * that drives the background, the status bar, the icon colour and the title. The name and live
 * price are mounted only while that flag is set, and until then the bar shows just its buttons.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useAppSelector } from '@/store/hooks';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { selectStockOverviewData } from '@/trade/security/store/selectors';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { surfaces, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { PriceComponent } from './PriceComponent';
import { stockNavBarTestIDs } from './testIds';
import { BAR_HEIGHT, useStockNavBarHeight } from './useStockNavBarHeight';

/** Where the page's own price has gone under the bar. */
export const SCROLLED_OFFSET = 100;

export interface AnimatedAppBarProps {
  stockId: string;
  /** How far the page has scrolled. */
  offsetY: SharedValue<number>;
  onBackPress?: () => void;
  /**
   * Told whether the bar is dark, so that it can match its own colours to it.
   */
  CustomRightComponent?: ComponentType<{ scrolled: boolean }>;
  /**
   * The right side stays empty unless this is true and a component is given.
   */
  showRightComponent?: boolean;
  /**
   * Applied to the row of buttons after its own styles, not to the bar around it, whose height and
   * background it leaves alone.
   */
  navBarStyle?: StyleProp<ViewStyle>;
}

/** A security's bar. Once the page has scrolled it turns dark and takes over name and price. */
export function AnimatedAppBar({
  stockId,
  offsetY,
  onBackPress,
  CustomRightComponent,
  showRightComponent = true,
  navBarStyle,
}: AnimatedAppBarProps) {
  const styles = useStyles();
  const { colors, isDark } = useTheme();
  const height = useStockNavBarHeight();
  const backLabel = useBackLabel();
  // A screen that lies below another in the stack stays mounted, and React Native merges the props
  // of all mounted `StatusBar`s. Without this check the light text could carry over to the screen
  // on top.
  const isFocused = useIsFocused();
  // The scroll offset changes with each frame, but the comparison changes only at the threshold:
  // 99 gives false, 100 gives true. Passing on the flag and not the offset spares the bar a render
  // per frame.
  const isScrolled = useSharedState(useDerivedValue(() => offsetY.get() >= SCROLLED_OFFSET));
  // The scrolled header is dark in both themes, in a shade of its own for each. That is why the
  // icon turns a fixed white and the title is put in a dark `ThemeScope`, whatever the app's
  // theme.
  const backgroundColor = isScrolled ? surfaces.header[isDark ? 'dark' : 'light'] : colors.G01;

  return (
    <View testID={stockNavBarTestIDs.BAR} style={[styles.bar, { height, backgroundColor }]}>
      {isFocused && isScrolled && <StatusBar translucent barStyle="light-content" />}
      <View style={[styles.row, navBarStyle]}>
        <ZUIIconButton
          icon={CaretLeft}
          size={16}
          iconColor={isScrolled ? 'etcWhiteFixed' : 'B01'}
          aria-label={backLabel}
          testID={stockNavBarTestIDs.BACK_BUTTON}
          onPress={onBackPress}
        />
        <View style={styles.title}>
          {isScrolled && (
            <ThemeScope isDark>
              <Title stockId={stockId} />
            </ThemeScope>
          )}
        </View>
        {showRightComponent && CustomRightComponent && (
          <CustomRightComponent scrolled={isScrolled} />
        )}
      </View>
    </View>
  );
}

/**
 * Kept outside `Title` so that `StockLiveData` gets the same function on each render.
 */
const renderPrice = (stock: StockChange) => <PriceComponent {...stock} />;

/**
 * A component of its own, so that the store is read and live prices are followed only while the
 * title is on screen. Until the overview has been loaded it draws nothing.
 */
function Title({ stockId }: { stockId: string }) {
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  if (!overview) return null;
  const { name, ticker, country, currency, stockDetails } = overview;
  return (
    <>
      <ZUITextView
        variant="Sub3-Semi"
        numberOfLines={1}
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
      >
        {name}
      </ZUITextView>
      <StockLiveData
        ticker={ticker}
        country={country}
        currency={currency}
        initialPrice={stockDetails.currentPrice}
        lastClosingPrice={stockDetails.lastClosingPrice}
        render={renderPrice}
      />
    </>
  );
}

/**
 * The bar is as tall as `useStockNavBarHeight` says, the row only `BAR_HEIGHT`. `flex-end` puts
 * the row at the bottom and leaves the rest of the height above it.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: { justifyContent: 'flex-end' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    height: BAR_HEIGHT,
    paddingHorizontal: spacing.s4,
  },
  title: { flex: 1 },
}));
