/*
 * Dresses `TabStrip` as a track that doesn't scroll, with a raised slider marking the shown
 * segment. The strip hands the tab widths to `renderIndicator`, and `SegmentIndicator` works out
 * the slider's place from them, the routes and the shared position. The labels change weight and
 * colour with the focus.
 */
import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { SEGMENT_CONTAINER_PADDING, SegmentIndicator, TAB_HEIGHT } from './SegmentIndicator';
import { TabStrip, type TabStripProps } from './TabStrip';
import type { TabRoute } from './TabView';

/** The bar of a tab view as a row of equal segments. */
export function SegmentTabBar<Route extends TabRoute>({ style, ...bar }: TabStripProps<Route>) {
  const styles = useStyles();
  // `style` was taken out of the props so that it can follow the track's own style and win. The
  // other props are spread first, so the settings after them hold for every caller.
  return (
    <TabStrip
      {...bar}
      scrollEnabled={false}
      style={[styles.track, style]}
      tabStyle={styles.tab}
      indicatorContainerStyle={styles.indicators}
      renderIndicator={(tabWidths) => (
        <SegmentIndicator
          tabWidths={tabWidths}
          segments={bar.navigationState.routes}
          position={bar.position}
        />
      )}
      renderLabel={({ route, focused }) => (
        <View style={styles.label}>
          <TextView
            variant={focused ? 'Label-Bolder-Lg' : 'Label-Regular-Lg'}
            color={focused ? 'materialOnSurface' : 'neutralOnSurface'}
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {route.title}
          </TextView>
        </View>
      )}
    />
  );
}

/**
 * `TAB_HEIGHT` is also the slider's default height, so tab and slider match. The slider's places
 * include the track's padding: with two tabs of width 100 they are 2 and 102, and the container's
 * shift of −2 brings them to 0 and 100.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  track: {
    marginHorizontal: spacing.s4,
    padding: SEGMENT_CONTAINER_PADDING,
    borderRadius: 6,
    backgroundColor: colors.materialSurfaceDim,
  },
  /** The slider counts from the track's edge. */
  indicators: { top: -SEGMENT_CONTAINER_PADDING, left: -SEGMENT_CONTAINER_PADDING },
  tab: { height: TAB_HEIGHT, minHeight: 0, paddingHorizontal: 0, alignItems: 'stretch' },
  label: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
  },
}));
