/*
 * Draws one row of the reasons behind a verdict, turning a reason's key into its text. The verdict
 * decides which table of texts is read, the colour of the bullet and whether a details button is
 * there. A press on that button hands the key back to the parent, which does the explaining.
 */
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import {
  getSuitabilityReasons,
  type SuitabilityReason,
} from '@/wealth/suitability/reasons/getSuitabilityReasons';

const testIds = addPackage({ UNSUITABLE_REASONS_ICON: 'unsuitable_reasons_icon' });

interface SuitabilityReasonsProps {
  /** The reason's key. */
  data: string;
  /**
   * From 0; every row but the first has a line above it.
   */
  index: number;
  lastItem: boolean;
  /** It speaks for the portfolio, and needs no explaining. */
  isSuitablePortolioScreen: boolean;
  /**
   * Called with the key in data, not with the text shown.
   */
  handlePress: (key: string) => void;
}

/** One reason behind a verdict. */
export function SuitabilityReasons({
  data,
  index,
  lastItem,
  isSuitablePortolioScreen: isInFavour,
  handlePress,
}: SuitabilityReasonsProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useTranslations().suitability_screen;
  const table = isInFavour ? texts.portfolio_suitable_reasons : texts.suitability_reasons;
  // Partial, because data is any string and may have no entry in the chosen table.
  const reasons: Partial<Record<string, SuitabilityReason>> = getSuitabilityReasons(table);
  // An unknown key gives an empty text, and the row is still drawn with its bullet.
  const reason = reasons[data]?.messageText ?? '';
  // Of three rows, the second and third get a line above and the third also the bottom margin; a
  // single row gets the margin alone. The button's size of 16 and a hitSlop of 14 on both sides
  // add up to 44.
  return (
    <View role="listitem" style={[styles.row, index > 0 && styles.later, lastItem && styles.last]}>
      <View style={[styles.bullet, { backgroundColor: isInFavour ? colors.GR02 : colors.G04 }]} />
      <AppText variant="body2" color={colors.B02} style={styles.text}>
        {reason}
      </AppText>
      {!isInFavour && (
        <ZUIIconButton
          aria-label={interpolate(texts.reason_details_cta, { reason })}
          testID={testIds.UNSUITABLE_REASONS_ICON}
          icon={CaretRight}
          size={16}
          hitSlop={14}
          onPress={() => handlePress(data)}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s4 },
  later: { borderTopWidth: 1, borderTopColor: colors.B05 },
  last: { marginBottom: 150 },
  bullet: { width: 8, height: 8, borderRadius: 4 },
  text: { flex: 1 },
}));
