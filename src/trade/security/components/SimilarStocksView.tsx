import { memo } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { getStockId } from '@/constants/security';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import type { Security } from '@/trade/security/store/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { getScrollProgress } from './getScrollProgress';
import { StockCard } from './StockCard';

interface SimilarStocksViewProps {
  /** The route that the strip stands on. */
  screen: string;
  stocks: readonly Security[];
  title: string;
  onStockCardPress?: (stock: Security) => void;
  onEmptyCtaPress: () => void;
  testID?: string;
}

/** Securities that go with the customer's own, or a hint how to get such suggestions. */
export const SimilarStocksView = memo(function SimilarStocksView({
  screen,
  stocks,
  title,
  onStockCardPress,
  onEmptyCtaPress,
  testID,
}: SimilarStocksViewProps) {
  const styles = useStyles();
  const { width } = useFrame();
  const texts = useActTranslations().recommended_stocks_component;
  const progress = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize }) =>
    progress.set(getScrollProgress(contentOffset.x, contentSize.width, width)),
  );
  return (
    <View testID={testID} style={styles.section}>
      <ZUITextView role="heading" variant="Label1-Wide" upperCase style={styles.title}>
        {title}
      </ZUITextView>
      {stocks.length > 0 ? (
        <>
          <Animated.ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            contentContainerStyle={styles.list}
          >
            {stocks.map((stock) => (
              <StockCard
                key={getStockId(stock)}
                {...stock}
                variant="vertical"
                viewDetailsOnPress
                detailsScreenProps={{ sourceScreen: screen }}
                onPress={() => onStockCardPress?.(stock)}
              />
            ))}
          </Animated.ScrollView>
          <ScrollIndicator progress={progress} style={styles.indicator} />
        </>
      ) : (
        <View style={styles.invitation}>
          <ZUITextView variant="Sub3-Semi">{texts.empty_title}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {texts.empty_description}
          </ZUITextView>
          <ZUITextButton
            icon={ArrowRight}
            iconAlignment="right"
            containerStyle={styles.link}
            onPress={onEmptyCtaPress}
          >
            {texts.empty_cta}
          </ZUITextButton>
        </View>
      )}
    </View>
  );
});

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  section: { backgroundColor: colors.G01 },
  title: { marginHorizontal: spacing.s4, marginBottom: spacing.s2 },
  list: { gap: spacing.s2, paddingHorizontal: spacing.s4 },
  indicator: { marginTop: spacing.s3 },
  invitation: {
    gap: spacing.s1,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  link: { alignSelf: 'flex-start' },
}));
