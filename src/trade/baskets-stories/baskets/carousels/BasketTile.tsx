/*
 * Draws a basket as a card: picture on top, then name, description, composition and return
 * figures, with a risk label in the corner. Two exported variants wrap one private tile and differ
 * in where the name starts and whether the currency is shown. The tile takes its outer size from
 * the frame shared by the carousel's cards and its figures from useCardFigures. The press handler
 * and test ID go straight to the ripple around it all.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Returns } from '@/trade/baskets-stories/baskets/Returns';
import { useCardFigures } from '@/trade/baskets-stories/baskets/useCardFigures';
import { CompositionOverview } from '@/trade/baskets-stories/bundles/CompositionOverview';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { useCardFrame } from './cardFrame';

/**
 * The contract between BasketCarousel and the cards it renders; a new required prop here has to be
 * supplied there as well.
 */
export interface BasketCardProps {
  basket: SmartBasket;
  onPress: () => void;
  testID?: string;
}

/**
 * The name starts at 90 while the picture is 116 high, so the text overlaps the picture's lowest
 * 26, where the gradient has already darkened it.
 */
export const PopularBasketCard = (props: BasketCardProps) => (
  <BasketTile {...props} nameTop={90} showCurrency />
);

/**
 * Starting at 80, the name overlaps the picture by 36, which leaves 10 more for the text below
 * than in PopularBasketCard.
 */
export const BasketCarouselItem = (props: BasketCardProps) => (
  <BasketTile {...props} nameTop={80} />
);

interface BasketTileProps extends BasketCardProps {
  /** What lies above is left to the picture. */
  nameTop: number;
  showCurrency?: boolean;
}

/**
 * What remains in press is onPress and testID. A prop added to BasketCardProps lands there too,
 * and so on the ripple, unless it is taken out here by name.
 */
function BasketTile({ basket, nameTop, showCurrency = false, ...press }: BasketTileProps) {
  const styles = useStyles();
  const { card } = useCardFrame();
  const { colors } = useTheme();
  const figures = useCardFigures(basket);
  // Shared by the currency and the risk label. The cap on font scaling keeps these small boxes
  // from outgrowing the card when the system's type is large.
  const badge = {
    variant: 'Caption2-Semi',
    maxFontSizeMultiplier: textScaling.tabBarAndBadge,
  } as const;
  // paddingTop wins over the frame's general padding, which still holds for the other three sides.
  // The gradient is clear down to 0.55 of the picture, about 64 of 116, and reaches the tile's own
  // colour at the bottom, so no edge shows. Appending 00 for zero alpha needs colors.header to be
  // a six-digit hex colour.
  return (
    <AnimatedRipple
      {...press}
      role="button"
      aria-label={undefined}
      style={[card, styles.tile, { paddingTop: nameTop }]}
    >
      <View style={styles.picture}>
        {basket.basketImage !== '' && (
          <AppImage source={{ uri: basket.basketImage }} style={StyleSheet.absoluteFill} />
        )}
        <LinearGradient
          colors={[`${colors.header}00`, colors.header]}
          locations={[0.55, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <ThemeScope isDark>
        <View style={styles.name}>
          <ZUITextView variant="Sub3-Semi" numberOfLines={2}>
            {basket.basketDisplayString}
          </ZUITextView>
        </View>
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          numberOfLines={2}
          style={styles.description}
        >
          {basket.whoShouldInvestText}
        </ZUITextView>
        <View style={styles.row}>
          <CompositionOverview displayLogoTickers={basket.displayLogoTickers} />
          {showCurrency && (
            <ZUITextView {...badge} color="etcWhiteFixed" style={styles.currency}>
              {basket.currency}
            </ZUITextView>
          )}
        </View>
        <View style={styles.row}>
          {figures.map((figure) => (
            <Returns key={figure.label} {...figure} variant="secondary" />
          ))}
        </View>
      </ThemeScope>
      {Boolean(basket.riskProfileDisplayString) && (
        <View style={styles.risk}>
          <ZUITextView {...badge} color="W01">
            {basket.riskProfileDisplayString}
          </ZUITextView>
        </View>
      )}
    </AnimatedRipple>
  );
}

/**
 * These styles follow the theme around the tile, not the dark ThemeScope inside it, which is why
 * currency looks at isDark. The automatic margin under description pushes both rows to the bottom,
 * so they line up across cards of equal height. A short name sits at the lower end of its 40.
 */
const useStyles = makeStyles(({ colors, isDark, radius, spacing }) => ({
  tile: { backgroundColor: colors.header },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: 116 },
  name: { minHeight: 40, justifyContent: 'flex-end', marginBottom: spacing.s1 },
  description: { marginBottom: 'auto' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s1,
    marginTop: spacing.s2,
  },
  currency: {
    minWidth: 40,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: radius.s,
    textAlign: 'center',
    backgroundColor: isDark ? colors.B06 : colors.B02,
  },
  risk: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 90,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s2,
    borderBottomLeftRadius: radius.s,
    backgroundColor: colors.B07,
  },
}));
