import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { testIDs } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { TextButton } from '@/ui/press/TextButton';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { lightColors } from '@/ui/theme/tokens';

export interface LegacyFooterProps extends StepFooterProps {
  bgColor?: string;
  componentTheme?: 'light' | 'dark';
}

/** The older design's buttons at the bottom of a step. The second one shows whenever it has a text. */
export function OnboardingScreenFooter({
  primaryText,
  onPrimarySubmit,
  disabled = false,
  secondaryText,
  onSecondarySubmit,
  componentTheme = 'light',
  bgColor,
  testID = testIDs.PRIMARY_BUTTON,
}: LegacyFooterProps) {
  const { general } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const isSending = useAppSelector(
    (state) => selectInlineLoaders(state)[LOADER_TAG.ONBOARDING_PROCEED],
  );
  const backgroundColor = bgColor ?? getColor(componentTheme === 'light' ? 'N.1' : 'N.15');
  const submit = () => {
    onPrimarySubmit?.();
    Keyboard.dismiss();
  };
  return (
    <View
      testID={testIDs.FOOTER_CONTAINER}
      style={[styles.bar, { backgroundColor, paddingBottom: spacing.m + bottom }]}
    >
      {Boolean(secondaryText) && (
        <TextButton
          color={componentTheme === 'dark' ? 'N.1' : lightColors.B07}
          style={styles.secondary}
          testID={testIDs.SECONDARY_BUTTON}
          onPress={() => onSecondarySubmit?.()}
        >
          {secondaryText}
        </TextButton>
      )}
      <ZUIButton
        size="medium"
        disabled={disabled}
        showLoader={Boolean(isSending)}
        testID={testID}
        containerStyle={styles.primary}
        onPress={submit}
      >
        {primaryText ?? general.next_cta}
      </ZUIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.l,
    paddingTop: spacing.m,
    paddingHorizontal: spacing.l,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: getColor('N.5'),
  },
  primary: { flex: 1 },
  secondary: { alignSelf: 'center' },
});
