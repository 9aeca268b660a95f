import { View } from 'react-native';

import { Returns } from '@/trade/baskets-stories/baskets/Returns';
import { useCardFigures } from '@/trade/baskets-stories/baskets/useCardFigures';
import { BundlesDrawing, DiyBundleDrawing } from '@/trade/baskets-stories/bundles/bundleDrawings';
import { CompositionOverview } from '@/trade/baskets-stories/bundles/CompositionOverview';
import { bundleCardTestIDs as testIDs } from '@/trade/baskets-stories/bundles/testIds';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { AppImage } from '@/ui/images/AppImage';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZelCard } from '@/ui/surfaces/ZelCard';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const PICTURE = 54;

interface BundleCardProps {
  basket: SmartBasket;
  onPress: () => void;
  testID?: string;
}

/** One basket or bundle of a list. */
export function BundleCard({ basket, onPress, testID = testIDs.CARD }: BundleCardProps) {
  const styles = useStyles();
  const figures = useCardFigures(basket);
  const Drawing = basket.isDiy ? DiyBundleDrawing : BundlesDrawing;
  return (
    <ZelCard
      outline
      spacious
      borderRadius="medium"
      testID={testID}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View testID={testIDs.BUNDLE_IMAGE} style={styles.picture}>
          {basket.smallBasketImage ? (
            <AppImage source={{ uri: basket.smallBasketImage }} style={styles.image} />
          ) : (
            <Drawing width={PICTURE} />
          )}
        </View>
        <View style={styles.identity}>
          <TextView
            variant="Title-Regular-Sm"
            upperCase
            numberOfLines={1}
            testID={testIDs.BUNDLE_NAME}
          >
            {basket.basketDisplayString}
          </TextView>
          <View style={styles.contents}>
            <ZelBadge
              text={basket.exchange}
              testID={testIDs.BUNDLE_EXCHANGE}
              style={styles.badge}
            />
            <CompositionOverview displayLogoTickers={basket.displayLogoTickers} />
          </View>
        </View>
      </View>
      {Boolean(basket.whoShouldInvestText) && (
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant" numberOfLines={3}>
          {basket.whoShouldInvestText}
        </TextView>
      )}
      {figures.length > 0 && (
        <>
          <ZUIDivider />
          <View style={[styles.row, styles.figures]}>
            {figures.map((figure) => (
              <Returns key={figure.label} {...figure} />
            ))}
          </View>
        </>
      )}
    </ZelCard>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { gap: spacing.s2, marginTop: spacing.s3, marginHorizontal: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  figures: { flexWrap: 'wrap' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialContainerLow,
  },
  image: { width: PICTURE, height: PICTURE },
  identity: { flex: 1, gap: spacing.s1 },
  contents: { flexDirection: 'row', gap: spacing.s1 },
  badge: { alignSelf: 'center' },
}));
