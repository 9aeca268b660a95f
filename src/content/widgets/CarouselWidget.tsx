import { useRef, useState } from 'react';
import { FlatList, Platform, View, type ViewToken } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import type { ContentWidget } from '@/content/store/slice';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useDelay } from '@/ui/hooks/useDelay';
import { useInterval } from '@/ui/hooks/useInterval';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { CONTENT_EVENTS } from './contentEvents';
import { ic_arrow_right_small as Arrow } from './ic_arrow_right_small';
import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';

const testIds = addPackage({
  CAROUSEL_WIDGET: 'carousel_widget',
  WIDGET_LIST: 'widget_list',
  LINK_VIEW: 'link_view',
  PAGINATION: 'pagination',
});

const INITIAL_NUM_TO_RENDER = 2;

const GAP = 16;
const ITEM_WIDTH = 300;
const BANNER_WIDTH = deviceUtils.width / 1.1;
const BANNER_HEIGHT = deviceUtils.width / 1.78;
const SNAP_INTERVAL = deviceUtils.width / (Platform.OS === 'ios' ? 1.04 : 1.035);
/** Milliseconds for which a banner stands still. */
const ADVANCE_INTERVAL = 3_000;
const RETRY_DELAY = 500;
const VIEWABILITY = { itemVisiblePercentThreshold: 20 };

/** Cards side by side. Banners (variant 1) fill the page and go on by themselves. */
export function CarouselWidget({ data, Item }: DrawnWidgetProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { view_all_cta } = useTranslations().brand_refresh.homepage_screen;
  const { variant, header, content = [] } = data;
  const isBanner = variant === 1;
  const width = isBanner ? BANNER_WIDTH : ITEM_WIDTH;
  const { list, ...paging } = useBanners(isBanner, content.length);

  return (
    <View
      testID={testIds.CAROUSEL_WIDGET}
      style={[styles.carousel, isBanner && { minHeight: BANNER_HEIGHT }]}
    >
      {Boolean(header?.title) && (
        <ZUITextView role="heading" variant="Label1-Wide" upperCase style={styles.title}>
          {header?.title}
        </ZUITextView>
      )}
      <FlatList<ContentWidget>
        {...(isBanner && paging)}
        ref={list}
        testID={testIds.WIDGET_LIST}
        horizontal
        data={content}
        initialNumToRender={INITIAL_NUM_TO_RENDER}
        showsHorizontalScrollIndicator={false}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({
          index,
          length: width + GAP,
          offset: (width + GAP) * index,
        })}
        ListFooterComponent={<View style={{ width: GAP }} />}
        style={[styles.list, isBanner && { marginTop: 0 }]}
        contentContainerStyle={{ alignItems: 'stretch' }}
        renderItem={({ item }) => (
          <View
            style={{ width, minHeight: isBanner ? BANNER_HEIGHT - 44 : undefined, marginLeft: GAP }}
          >
            <Item data={item} isFromHome />
          </View>
        )}
      />
      {header?.navigation && (
        <View style={styles.footer}>
          <LinkView
            to={header.navigation.url}
            testID={testIds.LINK_VIEW}
            style={styles.link}
            onViewPress={() => logAnalytics(CONTENT_EVENTS.viewAllClick)}
          >
            <ZUITextView variant="Label3-Wide" color="B07" upperCase>
              {view_all_cta}
            </ZUITextView>
            <Arrow color={colors.B07} />
          </LinkView>
        </View>
      )}
    </View>
  );
}

/** What makes a list go on by itself, one item at a time, as long as its screen is open. */
function useBanners(isBanner: boolean, count: number) {
  const list = useRef<FlatList<ContentWidget>>(null);
  const [index, setIndex] = useState(0);
  const isReduced = useReducedMotion();
  const after = useDelay();

  const scrollTo = (next: number, animated: boolean) =>
    list.current?.scrollToIndex({ index: next, animated: animated && !isReduced });
  useInterval(
    () => scrollTo(index >= count - 1 ? 0 : index + 1, true),
    isBanner && count > 0 ? ADVANCE_INTERVAL : null,
  );

  // A list doesn't take another function later on.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) => {
        const last = viewableItems.at(-1)?.index;
        if (typeof last === 'number') setIndex(last);
      },
  );
  return {
    list,
    pagingEnabled: true,
    bounces: false,
    snapToAlignment: 'start' as const,
    snapToInterval: SNAP_INTERVAL,
    decelerationRate: 'fast' as const,
    viewabilityConfig: VIEWABILITY,
    onViewableItemsChanged,
    onScrollToIndexFailed: ({ index: missed }: { index: number }) => {
      after(RETRY_DELAY, () => {
        if (missed < count) scrollTo(missed, missed !== 0);
      });
    },
  };
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  carousel: {
    marginTop: -spacing.s2,
    paddingTop: spacing.s10,
    backgroundColor: colors.G01,
  },
  title: { marginLeft: spacing.s4 },
  list: { flexGrow: 0, marginTop: spacing.s4, marginBottom: spacing.s1 },
  footer: {
    alignItems: 'flex-end',
    marginRight: spacing.s4,
    marginBottom: spacing.s4,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
}));
