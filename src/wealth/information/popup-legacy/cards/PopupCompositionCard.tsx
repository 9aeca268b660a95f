/*
 * Draws the split between asset classes as a strip of coloured bars with a legend below. The
 * exported card reads the store and the asset classes and decides whether a press may expand it;
 * ShowComposition does the drawing. Bars and legend map the same list in the same order, and a
 * class has the same colour in both. Bar widths are shares of the total, scaled to the window.
 */
import { View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { sum } from '@/utils/decimal';
import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';
import { PopupDataContainer } from '@/wealth/information/popup-legacy/shared/PopupDataContainer';
import { expandComposition } from '@/wealth/information/popup/cards/shared/cardEvents';
import { useAssetClasses } from '@/wealth/information/popup/cards/shared/compositionRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';
import { Percentage } from './Percentage';

const testIds = addPackage({
  CONTAINER: 'compositionContainer',
  PROGRESS_CONTAINER: 'progressContainer',
  PROGRESS_BAR: 'progressBar',
  DATA_CONTAINER: 'DataContainer',
  ALLOCATION_DATA: 'allocationData',
  ALLOCATION_SHAPE: 'allocationShape',
  ALLOCATION_LABEL: 'allocationLabel',
  ALLOCATION_VALUE: 'allocatonValue',
  ALLOCATION_PERCENTAGE: 'percentageSymbol',
});

/** Percent of the window's width that the bars take together. */
const SPAN = 80;

/** How the portfolio is split between asset classes. */
export function PopupCompositionCard(card: PopupCardProps) {
  const { isSG, isHK } = useProductAndCountry();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const classes = useAssetClasses(card.portfolioType, card.placeHolderRisk);
  // With isSG the card can always expand, even without a handler on the card. With isHK it also
  // takes finished onboarding and a handler. Elsewhere it can't.
  const canExpand = isSG || (isHK && isOnboarded && card.onPress !== undefined);
  // When the card can't expand, the container gets undefined rather than a handler that does
  // nothing, so it can tell the two cases apart.
  return (
    <PopupDataContainer onPress={canExpand ? () => expandComposition(card) : undefined}>
      <ShowComposition classes={classes} theme={card.theme} />
    </PopupDataContainer>
  );
}

interface ShowCompositionProps {
  /**
   * Taken from the hook's return type, so a change to the asset classes shows up here as a type
   * error.
   */
  classes: ReturnType<typeof useAssetClasses>;
  theme?: PopupTheme;
}

/**
 * Purely presentational apart from the window's width, which it reads itself so that the bars
 * follow a resize or rotation.
 */
function ShowComposition({ classes, theme = 'light' }: ShowCompositionProps) {
  const look = CARD_THEMES[theme];
  const { width } = useFrame();
  // An empty list or allocations that are all zero give a total of 0; the fallback of 1 keeps the
  // division below from yielding NaN or Infinity widths.
  const total = sum(classes.map(({ allocation }) => allocation)).toNumber() || 1;
  // Width for one unit of allocation. On a window 400 wide, allocations of 60 and 40 give 400 * 80
  // / 100 / 100 = 3.2, so the bars are 192 and 128 wide, together 320. Dividing by the actual
  // total means that allocations adding up to 50 still fill 320, at 6.4 a unit.
  const ratio = (Math.round(width) * SPAN) / 100 / total;
  // The outer ends are rounded by position, so a lone class gets both styles and is round on both
  // sides. The class serves as key in both loops and may appear only once. The legend prints the
  // allocation itself, not its share of the total.
  return (
    <View testID={testIds.CONTAINER} style={[cardStyles.framed, styles.card]}>
      <View testID={testIds.PROGRESS_CONTAINER} style={styles.bars}>
        {classes.map((one, index) => (
          <View
            key={one.class}
            testID={testIds.PROGRESS_BAR}
            style={[
              styles.bar,
              { width: ratio * one.allocation, backgroundColor: one.color },
              index === 0 && styles.firstBar,
              index === classes.length - 1 && styles.lastBar,
            ]}
          />
        ))}
      </View>
      <View testID={testIds.DATA_CONTAINER} style={styles.legend}>
        {classes.map((one) => (
          <View key={one.class} testID={testIds.ALLOCATION_DATA} style={styles.entry}>
            <View style={styles.name}>
              <View
                testID={testIds.ALLOCATION_SHAPE}
                style={[styles.shape, { backgroundColor: one.color }]}
              />
              <AppText variant="caption2" color={look.label} testID={testIds.ALLOCATION_LABEL}>
                {one.displayText}
              </AppText>
            </View>
            <Percentage
              value={one.allocation}
              color={look.value}
              testIDs={{ value: testIds.ALLOCATION_VALUE, sign: testIds.ALLOCATION_PERCENTAGE }}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The margin after each bar comes on top of the computed widths: two bars of 320 together take up
 * 324. The card has no width of its own and is centred, so the strip's width is what the legend
 * spreads over.
 */
const styles = {
  // The legend is as wide as the bars.
  card: { alignSelf: 'center' },
  bars: { flexDirection: 'row', marginTop: 15 },
  bar: { height: 6, marginRight: 2 },
  firstBar: { borderTopLeftRadius: spacing.xxxxl, borderBottomLeftRadius: spacing.xxxxl },
  lastBar: { borderTopRightRadius: spacing.xxxxl, borderBottomRightRadius: spacing.xxxxl },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    marginTop: spacing.xxs,
  },
  entry: { gap: spacing.xxs },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxxs },
  shape: { width: 10, height: 10, borderRadius: 2 },
} as const;
