import { useTranslations } from '@/localisation/context';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const HEIGHT = 48;
/** What a page leaves free at its end, to scroll clear of the button. */
export const CHOOSE_BUTTON_SPACE = HEIGHT + spacing.l;

/** Floats over the bottom of a landing page. */
export function ChooseButton({ onPress }: { onPress: PressHandler }) {
  const styles = useStyles();
  const { choosePortfolio } = useTranslations().landingPages.plova;
  return (
    <AnimatedRipple role="button" aria-label={undefined} onPress={onPress} style={styles.button}>
      <AppText
        variant="button1"
        color={legacyColors.WHITE}
        centered
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
      >
        {choosePortfolio}
      </AppText>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ shadows }) => ({
  button: {
    position: 'absolute',
    left: spacing.l,
    right: spacing.l,
    bottom: spacing.l,
    minHeight: HEIGHT,
    justifyContent: 'center',
    borderRadius: radius.xl + 8,
    backgroundColor: legacyColors.ROYAL_BLUE,
    boxShadow: shadows[2],
  },
}));
