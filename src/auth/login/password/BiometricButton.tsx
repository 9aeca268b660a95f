import { View } from 'react-native';

import { loginTestIds } from '@/auth/login/testIds';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as fingerprint } from '@/forms-charts/icons/phosphor/fingerprint';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Fingerprint = createIcon(fingerprint, phosphor);

interface BiometricButtonProps {
  isBusy: boolean;
  onPress: () => unknown;
}

/** Asks again for face or finger, after the prompt that comes by itself was closed. */
export function BiometricButton({ isBusy, onPress }: BiometricButtonProps) {
  const { biometric_cta: label } = useTranslations().login_password_screen;
  const styles = useStyles();
  return (
    <View style={styles.container}>
      <ZUIIconButton
        icon={Fingerprint}
        size={32}
        aria-label={label}
        testID={loginTestIds.BIOMETRIC_CTA}
        disabled={isBusy}
        style={styles.button}
        onPress={onPress}
      />
      <TextView aria-hidden variant="Label-Regular-Lg" color="materialOnSurfaceVariant">
        {label}
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  container: { alignItems: 'center', gap: spacing.s2, marginTop: spacing.s6 },
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: colors.primaryContainerLow,
  },
}));
