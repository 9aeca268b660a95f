import { Keyboard, StyleSheet } from 'react-native';

import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

export const testIDs = addPackage({
  FOOTER_CONTAINER: 'footer_container',
  SECONDARY_BUTTON: 'secondary_button',
  PRIMARY_BUTTON: 'primary_button',
});

/** The buttons at the bottom of a step. The step that sends sets and clears their inline loaders. */
export function OnboardingScreenFooter({
  onPrimarySubmit,
  disabled = false,
  showSecondaryButton = false,
  primaryText,
  secondaryText,
  onSecondarySubmit,
  testID = testIDs.PRIMARY_BUTTON,
}: StepFooterProps) {
  const { general } = useTranslations();
  const { colors } = useTheme();
  const loaders = useAppSelector(selectInlineLoaders);
  const look = { uppercase: true, size: 'medium', containerStyle: styles.button } as const;
  return (
    <ActionBar testID={testIDs.FOOTER_CONTAINER}>
      {showSecondaryButton && (
        <ZUIButton
          {...look}
          variant="outlined"
          loaderColor={colors.B07}
          showLoader={Boolean(loaders[LOADER_TAG.ONBOARDING_SECONDARY_BUTTON])}
          testID={testIDs.SECONDARY_BUTTON}
          onPress={() => submit(onSecondarySubmit)}
        >
          {secondaryText}
        </ZUIButton>
      )}
      <ZUIButton
        {...look}
        disabled={disabled}
        showLoader={Boolean(loaders[LOADER_TAG.ONBOARDING_PROCEED])}
        testID={testID}
        onPress={() => submit(onPrimarySubmit)}
      >
        {primaryText ?? general.next_cta}
      </ZUIButton>
    </ActionBar>
  );
}

function submit(handler?: () => unknown) {
  const result = handler?.();
  Keyboard.dismiss();
  return result;
}

const styles = StyleSheet.create({ button: { flex: 1 } });
