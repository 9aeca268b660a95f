/*
 * Draws the band at the top of the drawer, a title over a heading, and shares its test ids with
 * the older header in OnboardingDrawer.
 */
import { View } from 'react-native';

import { useTopInset } from '@/ui/bars/useTopInset';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export const testIds = addPackage({
  HEADER_CONTAINER: 'header_container',
  PORTFOLIO_IMAGE: 'portfolio_image',
  PORTFOLIO_ICON: 'portfolio_icon',
  PORTFOLIO_NAME: 'portfolio_name',
});

/** Says what the steps below it open. */
export function DrawerHeader({ title, subtitle }: { title?: string; subtitle?: string }) {
  const styles = useStyles();
  // Added to the upper padding to keep the texts clear of the status bar: an inset of 47 gives 49.
  const topInset = useTopInset();
  return (
    <View testID={testIds.HEADER_CONTAINER} style={[styles.band, { paddingTop: topInset + 2 }]}>
      <ZUITextView variant="Label4-Wide" color="G01">
        {title}
      </ZUITextView>
      <ZUITextView
        role="heading"
        variant="SecSectionSubtitle"
        color="G01"
        testID={testIds.PORTFOLIO_NAME}
      >
        {subtitle}
      </ZUITextView>
    </View>
  );
}

/**
 * The band is at least 80 high with its texts at the lower edge, and grows when the inset needs
 * more.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  band: {
    minHeight: 80,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.s6,
    paddingBottom: spacing.s5,
    backgroundColor: colors.B01,
  },
}));
