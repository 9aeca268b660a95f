/*
 * Draws one row of the basket: the portfolio's words beside a button with its share. The
 * isDisabled flag of the entry governs the whole row, from opacity and icon to label and test id.
 * The row holds no state, and its button reports the press to the parent, which decides what to
 * open.
 */
import { View } from 'react-native';

import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import type { RecommendedPortfolio } from '@/wealth/catalogue/store/records';
import { RecText } from '@/wealth/create/recommender/RecText';
import { basketTestIds as testIds } from '@/wealth/create/recommender/testIds';

/**
 * The entry is only read here; a new share arrives as a new entry from the parent.
 */
interface BasketEntryProps {
  entry: RecommendedPortfolio;
  /** Of its category. */
  color: string;
  /**
   * Called for entries in and out of the basket alike, so the handler has to look at isDisabled
   * itself.
   */
  onPress: () => void;
}

/** A portfolio with its share, or pale with a plus while it is out of the basket. */
export function BasketEntry({ entry, color, onPress }: BasketEntryProps) {
  const styles = useStyles();
  const texts = useTranslations().recommender_result.basket;
  const { title: portName, description, allocationPercentage: share, isDisabled } = entry;
  // Both texts are filled with the same two values below, so either may name the portfolio and its
  // share. The share is handed over even while the row shows no percentage.
  const label = isDisabled ? texts.add_entry_label : texts.edit_share_label;
  return (
    <View style={styles.row}>
      <View style={[styles.words, { borderColor: color }, isDisabled && styles.out]}>
        <RecText variant="caption2" type="semiBold" testID={testIds.RESULT_BASKET_PORT_NAME}>
          {portName}
        </RecText>
        <RecText variant="caption2" tone="B03" testID={testIds.RESULT_BASKET_PORT_DESC}>
          {description}
        </RecText>
      </View>
      <AnimatedRipple
        role="button"
        aria-label={interpolate(label, { portName, share })}
        testID={isDisabled ? testIds.EDIT_PERCENTAGE_DISABLED : testIds.EDIT_PERCENTAGE}
        style={styles.button}
        onPress={onPress}
      >
        {!isDisabled && <RecText variant="subtitle3">{`${share}%`}</RecText>}
        <ZUIIcon source={isDisabled ? PlusHeavy : EditFilled} size={12} color="B07" />
      </AnimatedRipple>
    </View>
  );
}

/**
 * The category's colour shows only as the 3 wide left edge of the words, as no other side has a
 * border width. The button's minimum width keeps the column even between a lone plus and a
 * percentage, and the height of 44 leaves enough to press on when the words are short.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  words: { flex: 1, gap: 2, paddingLeft: spacing.s3, borderLeftWidth: 3 },
  out: { opacity: 0.7 },
  button: {
    minWidth: 76,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
}));
