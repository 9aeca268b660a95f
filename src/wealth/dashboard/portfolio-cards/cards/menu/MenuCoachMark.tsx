/*
 * Draws a hint with a small arrow and a close button over a card, to show where its menu is. The
 * parent owns the visibility: the close button only calls handleHideTooltip, and the hint stays
 * until isTooltipVisible turns false. isMenuAtBottom moves the box and its arrow together, so that
 * the arrow points towards the menu.
 */
import { View } from 'react-native';

import { CancelHeavy } from '@/forms-charts/icons/CancelHeavy';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ CLOSE_BUTTON: 'MENU_COACHMARK_CLOSE_BUTTON' });

interface MenuCoachMarkProps {
  isTooltipVisible: boolean;
  handleHideTooltip?: () => void;
  isMenuAtBottom?: boolean;
}

/** Points a newcomer at the menu of a card. It lies over the card. */
export function MenuCoachMark({
  isTooltipVisible,
  handleHideTooltip,
  isMenuAtBottom = false,
}: MenuCoachMarkProps) {
  const styles = useStyles();
  const { general, grouped_portfolio_details_screen: texts } = useTranslations();
  if (!isTooltipVisible) return null;
  // With the menu at the bottom, the box sits 40 above the lower edge and its arrow sticks out
  // below; otherwise it sits 64 below the upper edge with the arrow on top.
  return (
    <View style={[styles.box, isMenuAtBottom ? { bottom: 40 } : { top: 64 }]}>
      <View style={[styles.pointer, isMenuAtBottom ? { bottom: -6 } : { top: -6 }]} />
      <ZUITextView variant="Body2-Reg" color="W01" style={styles.text}>
        {texts.portfolio_menu_coachmark}
      </ZUITextView>
      <ZUIIconButton
        icon={CancelHeavy}
        size={10}
        iconColor="W01"
        aria-label={general.close_cta}
        testID={testIds.CLOSE_BUTTON}
        onPress={handleHideTooltip}
      />
    </View>
  );
}

/**
 * The arrow is a square of 14 turned by 45 degrees, in the colour of the box so that the two look
 * like one shape. Offset by -6, its centre lies 1 inside the edge, and as half its diagonal is
 * about 10, a tip of about 9 shows. A new size needs a new offset.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B07,
  },
  pointer: {
    position: 'absolute',
    right: spacing.s4,
    width: 14,
    height: 14,
    backgroundColor: colors.B07,
    transform: [{ rotate: '45deg' }],
  },
  text: { flex: 1 },
}));
