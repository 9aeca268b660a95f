/*
 * Draws one theme as a row with three targets: a checkbox that toggles it, and the words and an
 * information icon that both open its details. Whether it is ticked or may be ticked is decided by
 * the parent, and the row keeps no state.
 */
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { CheckMark } from '@/ui/controls/CheckMark';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';
import { RecText } from '@/wealth/create/recommender/RecText';
import { themeTestIDs as testIDs } from '@/wealth/create/recommender/testIds';

interface ThemeRowProps {
  portfolio: CatalogueEntry;
  isChecked: boolean;
  /** No more can be ticked. It can still be read about. */
  isDisabled: boolean;
  onToggle: () => void;
  onDetails: () => void;
}

export function ThemeRow({ portfolio, isChecked, isDisabled, onToggle, onDetails }: ThemeRowProps) {
  const styles = useStyles();
  const { details_label } = useTranslations().recommender_result.theme_selection;
  const { title, description } = portfolio;
  // Only the checkbox receives the disabled flag. Its throttle time is set to 0, so that a tick
  // can be undone straight away. The icon is small, and the hitSlop makes up for it: 14 with 15 on
  // either side is 44, the width of the checkbox.
  return (
    <View style={styles.row}>
      <AnimatedRipple
        role="checkbox"
        aria-label={title}
        aria-checked={isChecked}
        disabled={isDisabled}
        throttleTime={0}
        showRipple={false}
        testID={testIDs.CHECKBOX}
        style={[styles.box, isDisabled && styles.pale]}
        onPress={onToggle}
      >
        <CheckMark checked={isChecked} />
      </AnimatedRipple>
      <RenderLabel header={title} desc={description} isDisabled={isDisabled} onPress={onDetails} />
      <ZUIIconButton
        aria-label={interpolate(details_label, { portName: title })}
        icon={Information}
        iconColor="B03"
        size={14}
        hitSlop={15}
        testID={testIDs.PORTFOLIO_TOOLTIP}
        onPress={onDetails}
      />
    </View>
  );
}

interface RenderLabelProps {
  header: string;
  desc: string;
  /**
   * Affects the opacity alone; the label can still be pressed.
   */
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * Kept apart from the checkbox, so that reading about a theme never ticks it.
 */
function RenderLabel({ header, desc, isDisabled, onPress }: RenderLabelProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={testIDs.PORTFOLIO_LABEL}
      style={[styles.label, isDisabled && styles.pale]}
      onPress={onPress}
    >
      <RecText variant="body2">{header}</RecText>
      <RecText variant="caption1" tone="B03">
        {desc}
      </RecText>
    </AnimatedRipple>
  );
}

/**
 * The label's vertical padding sets the height of the row, and the box stretches to it, so the
 * area for ticking is as tall as the row and not just the mark. The paler style is shared by box
 * and label, while the icon keeps its full strength.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.B05,
  },
  box: { width: 44, alignSelf: 'stretch', justifyContent: 'center' },
  label: { flex: 1, gap: 2, paddingVertical: spacing.s4, paddingRight: spacing.s4 },
  pale: { opacity: 0.7 },
}));
