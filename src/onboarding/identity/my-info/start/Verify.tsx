/*
 * The two roads are drawn one above the other: a card with the Singpass button, and below the
 * divider an outlined button for typing the details. No state is kept here; the parent says which
 * road is busy and gets the presses through callbacks.
 */
import { View } from 'react-native';

import { DetailsOption } from '@/constants/onboarding';
import { useTranslations } from '@/localisation/context';
import { SingpassLogo } from '@/onboarding/identity/my-info/SingpassLogo';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const verifyTestIds = addPackage({
  VERIFY_INSTANTLY: 'verify_instantly_button',
  VERIFY_MANUALLY: 'verify_manually_button',
});

interface VerifyProps {
  /** Its button spins. */
  busyRoad?: DetailsOption;
  onInstantVerifyClick: () => void;
  /**
   * RegistrationContainer answers this with a question first, so a press doesn't yet start the
   * manual road.
   */
  onManualVerifyClick: () => void;
}

/**
 * Without a busyRoad neither button spins, and as it is a single value they can't both spin.
 */
export function Verify({ busyRoad, onInstantVerifyClick, onManualVerifyClick }: VerifyProps) {
  const texts = useTranslations().registration_screen;
  const { colors } = useTheme();
  const styles = useStyles();
  // Shared by the three captions. Without as const the variant and colour would widen to string
  // and no longer fit props that take only certain names.
  const caption = { variant: 'Caption1-Reg', color: 'B03', style: styles.caption } as const;
  return (
    <View>
      <View style={styles.card}>
        <SingpassLogo style={styles.logo} />
        <ZUITextView {...caption}>{texts.redirect_text}</ZUITextView>
        <ZUIButton
          uppercase
          size="medium"
          showLoader={busyRoad === DetailsOption.MY_INFO}
          testID={verifyTestIds.VERIFY_INSTANTLY}
          onPress={onInstantVerifyClick}
        >
          {texts.verify_instantly_cta}
        </ZUIButton>
        <ZUITextView {...caption}>{texts.time_text}</ZUITextView>
      </View>
      <View style={styles.divider}>
        <ZUIDivider showLabel label="Or" />
      </View>
      <View style={styles.manual}>
        <ZUIButton
          uppercase
          size="medium"
          variant="outlined"
          showLoader={busyRoad === DetailsOption.MANUAL}
          loaderColor={colors.B07}
          testID={verifyTestIds.VERIFY_MANUALLY}
          onPress={onManualVerifyClick}
        >
          {texts.verify_manually_text}
        </ZUIButton>
        <ZUITextView {...caption}>{texts.duration_text}</ZUITextView>
      </View>
    </View>
  );
}

/**
 * The gaps of card and manual set the distance between their children, so caption has no margins
 * of its own. A margin added there would move all three captions.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    gap: spacing.s3,
    padding: spacing.s6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
  logo: { alignSelf: 'center' },
  caption: { textAlign: 'center' },
  divider: { marginVertical: spacing.s6 },
  manual: { gap: spacing.s3, paddingHorizontal: spacing.s6 },
}));
