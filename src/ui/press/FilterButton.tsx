/*
 * Draws a filter icon with a badge that holds either a count or, as a plain dot, no number. The
 * same two props decide the badge and the name that a screen reader gets, so the two agree. The
 * component keeps no state: the caller owns the count and opens the filters in onPress.
 */
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/sliders-horizontal';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnimatedRipple } from './AnimatedRipple';

export const testIDs = addPackage({
  FILTER_ICON_BUTTON: 'filter_icon_button',
  FILTER_COUNT: 'filter_count',
});

interface FilterButtonProps {
  /**
   * Null, undefined and 0 alike mean that no filter is applied: no count, and the plain name.
   */
  filterCount?: number | null;
  onPress: () => void;
  iconColor?: ZUIIconProps['color'];
  /** A plain dot in place of the count. */
  showFilterBadge?: boolean;
}

const Filter = createIcon(regular, phosphor);

/** Opens a list's filters, and shows how many are applied. */
export function FilterButton({
  filterCount,
  onPress,
  iconColor = 'B07',
  showFilterBadge = false,
}: FilterButtonProps) {
  const styles = useStyles();
  const { kit } = useTranslations();
  // A count of 3 goes into the translated text; a count of 0 takes the other branch.
  const counted = filterCount
    ? interpolate(kit.filters_applied_cta, { count: filterCount })
    : kit.filter_cta;
  // Boolean() matters for a count of 0, which would otherwise be rendered as a bare number outside
  // a text.
  return (
    <AnimatedRipple
      role="button"
      aria-label={showFilterBadge ? kit.filtered_cta : counted}
      borderless
      centreRipple
      maxRippleRadius={24}
      hitSlop={20}
      scaleOnPress={false}
      testID={testIDs.FILTER_ICON_BUTTON}
      onPress={() => onPress()}
      style={styles.button}
    >
      <ZUIIcon source={Filter} color={iconColor} />
      {(showFilterBadge || Boolean(filterCount)) && (
        <View style={styles.badge}>
          {!showFilterBadge && (
            <ZUITextView
              variant="Caption2-Semi"
              color="W01"
              maxFontSizeMultiplier={1}
              testID={testIDs.FILTER_COUNT}
            >
              {filterCount}
            </ZUITextView>
          )}
        </View>
      )}
    </AnimatedRipple>
  );
}

/**
 * The badge is positioned absolutely, so it hangs over the corner without enlarging the button.
 * Its minWidth lets a longer count widen it.
 */
const useStyles = makeStyles(({ colors, radius }) => ({
  button: { width: 24, height: 24 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
    backgroundColor: colors.B07,
  },
}));
