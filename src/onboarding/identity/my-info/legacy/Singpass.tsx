/*
 * Draws the card that offers verification through Singpass, with the logo, two notes and a button.
 * The card and its button run the same onPress, so the parent needs one handler.
 */
import { Pressable } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { SingpassLogo } from '@/onboarding/identity/my-info/SingpassLogo';
import { AppButton } from '@/ui/press/AppButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'container',
  WEB_REDIRECT: 'web_redirect',
  VERIFY_CTA: 'verify_cta',
  TAKE_TIME: 'take_time',
});

/** A finger may press the whole card; keyboards and screen readers find its button. */
export function Singpass({ onPress }: { onPress: () => void }) {
  const texts = useTranslations().registration_screen;
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testIds.CONTAINER}
      style={styles.card}
      onPress={onPress}
    >
      <SingpassLogo />
      <AppText centered variant="caption1" color={colors.B03} testID={testIds.WEB_REDIRECT}>
        {texts.redirect_to_singpass_website_text}
      </AppText>
      <AppButton centered size="small" testID={testIds.VERIFY_CTA} onPress={onPress}>
        {texts.verify_instantly_text}
      </AppButton>
      <AppText variant="caption1" color={colors.B03} testID={testIds.TAKE_TIME}>
        {texts.take_time_text}
      </AppText>
    </Pressable>
  );
}

/**
 * Colours and spacing come from the active theme, unlike the modals of this design, which are
 * fixed to the light one.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    alignItems: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
}));
