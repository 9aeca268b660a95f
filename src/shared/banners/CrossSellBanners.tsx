import { type ReactElement, useRef } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import type { Banner } from '@/store/trade-user/slice';
import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { deviceUtils, useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { useMarketingCardClick } from './useMarketingCardClick';
import type { XSellSourceScreensEnum } from './xSellSourceScreens';

const testIds = addPackage({
  BANNER_CONTAINER: 'banner_container',
  BANNER_IMAGE: 'banner_image',
  CONTAINER: 'container',
});

const CARD_MARGIN = 4;
/** Width by height. */
const CARD_RATIO = 3.23;

const labelsOf = ({ link, bannerId, segment, type }: Banner) =>
  numbered(link, bannerId, segment?.join(',') ?? type);

interface CrossSellBannersProps {
  banners?: readonly Banner[];
  variant?: 'light' | 'dark';
  screenName: XSellSourceScreensEnum;
  /** From the edges of the screen to the first and last card. */
  horizontalOffset?: number;
  ListFooterComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  animationStyle?: AnimatedStyle<ViewStyle>;
  testID?: string;
}

const NONE: readonly Banner[] = [];

/** Pictures that are leafed through sideways. */
export function CrossSellBanners({
  banners = NONE,
  variant = 'light',
  screenName,
  horizontalOffset = 16,
  ListFooterComponent,
  style,
  animationStyle,
  testID = testIds.CONTAINER,
}: CrossSellBannersProps) {
  const { width } = useFrame();
  const reported = useRef(new Set<number>());
  if (banners.length === 0 && ListFooterComponent) return null;

  const { isIOS } = deviceUtils;
  const cardWidth = width - 32;
  const side = horizontalOffset - CARD_MARGIN;
  // Browsers would otherwise pull the first card to the edge of the screen.
  const pages = { flexGrow: 0, scrollPaddingLeft: side };
  const reportImpression = (banner: Banner) => {
    if (reported.current.has(banner.bannerId)) return;
    reported.current.add(banner.bannerId);
    logEvent('scroll_banner_impression', screenName, labelsOf(banner));
  };
  return (
    <Animated.View style={animationStyle}>
      <FlatList
        horizontal
        pagingEnabled
        data={banners}
        keyExtractor={({ bannerId }, index) => `${index}-${bannerId}`}
        renderItem={({ item }) => (
          <BannerCard
            banner={item}
            variant={variant}
            width={cardWidth}
            screenName={screenName}
            onShown={reportImpression}
          />
        )}
        ListFooterComponent={ListFooterComponent}
        scrollEnabled={banners.length > 1}
        decelerationRate="fast"
        snapToAlignment="center"
        snapToInterval={isIOS ? cardWidth + 2 * CARD_MARGIN : undefined}
        showsHorizontalScrollIndicator={false}
        contentInset={isIOS ? { left: side, right: side } : undefined}
        contentOffset={isIOS ? { x: -side, y: 0 } : undefined}
        contentContainerStyle={!isIOS && { paddingHorizontal: side }}
        style={[pages, style]}
        testID={testID}
      />
    </Animated.View>
  );
}

interface BannerCardProps extends Pick<CrossSellBannersProps, 'variant' | 'screenName'> {
  banner: Banner;
  width: number;
  onShown: (banner: Banner) => void;
}

function BannerCard({ banner, variant, width, screenName, onShown }: BannerCardProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const openCard = useMarketingCardClick();
  const source = { uri: banner.imageUrl };
  const aspectRatio = useAspectRatio(source);
  return (
    <AnimatedRipple
      role="button"
      aria-label={banner.title ?? general.learn_more_cta}
      showRipple={false}
      testID={testIds.BANNER_CONTAINER}
      style={[styles.card, variant === 'dark' && styles.dark, { width }]}
      onLayout={() => onShown(banner)}
      onPress={() => {
        logEvent('scroll_banner_clicks', screenName, labelsOf(banner));
        openCard(banner);
      }}
    >
      <AppImage
        source={source}
        contentFit="contain"
        testID={testIds.BANNER_IMAGE}
        style={{ width: '100%', aspectRatio }}
      />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    aspectRatio: CARD_RATIO,
    marginHorizontal: CARD_MARGIN,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: spacing.s2,
    overflow: 'hidden',
    backgroundColor: colors.W01,
  },
  dark: { backgroundColor: colors.B01 },
}));
