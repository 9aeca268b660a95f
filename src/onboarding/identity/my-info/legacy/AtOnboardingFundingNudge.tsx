/*
 * Draws a gradient strip with a message about adding funds and a button to close it. It keeps no
 * state of its own: the parent decides when to mount it and must remove it once onClose has run.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { bold } from '@/forms-charts/icons/phosphor/x';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { surfaces } from '@/ui/theme/tokens';
import { lightTheme } from '@/ui/theme/useTheme';

/**
 * Names the text and the close button for tests, within a group made by addPackage.
 */
const testIds = addPackage({ FUNDS_TEXT: 'funds_text', CLOSE_CTA: 'close_cta' });

const Close = createIcon(bold, phosphor);
/**
 * Taken from the light theme when the module loads, so the strip keeps these colours whatever
 * theme is active. The style sheet at the end needs B06, so this line has to run before it.
 */
const { W01, B06, B07 } = lightTheme.colors;

/** Tells a new brokerage customer that money may come before the verdict. */
export function AtOnboardingFundingNudge({ onClose }: { onClose: () => void }) {
  const { registration_screen, my_info } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const { from, to } = surfaces.brandGradient;
  return (
    <LinearGradient
      colors={[from, to]}
      style={[styles.strip, { marginBottom: bottom || spacing.xxl }]}
    >
      <AppText variant="body2" color={W01} testID={testIds.FUNDS_TEXT} style={styles.text}>
        <Interpolate
          str={registration_screen.add_funds_text}
          components={{ highlight: <AppText variant="body2" type="semiBold" color={W01} /> }}
        />
      </AppText>
      <ZUIIconButton
        icon={Close}
        size={12}
        iconColor={B07}
        aria-label={my_info.close_cta}
        testID={testIds.CLOSE_CTA}
        style={styles.close}
        onPress={onClose}
      />
    </LinearGradient>
  );
}

/**
 * The text stops at 80% of the width, which leaves room for the close button beside it even when
 * the message wraps.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: spacing.s,
    padding: spacing.s,
    borderRadius: 16,
  },
  text: { width: '80%' },
  close: { padding: spacing.xxs, borderRadius: 16, backgroundColor: B06 },
});
