import { View } from 'react-native';

import { SuccessPopup } from '@/auth/signup/SuccessPopup';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';

import type { editEmailTestIds } from './testIds';
import { useEmailChange } from './useEmailChange';

interface EditEmailFormProps extends Pick<StepProps, 'navigateToKYCScreen'> {
  ids: typeof editEmailTestIds;
  /** Called besides sending the new address. */
  onUpdate?: () => void;
}

export function EditEmailForm({ ids, onUpdate, navigateToKYCScreen }: EditEmailFormProps) {
  const { edit_email: texts } = useTranslations();
  const styles = useStyles();
  const { email, error, isAllowed, isLoading, isUpdated, change, update } =
    useEmailChange(navigateToKYCScreen);
  return (
    <View testID={ids.CONTAINER} style={styles.page}>
      <View testID={ids.INPUT_CONTAINER}>
        <ZUIFormTextInput
          label={texts.label}
          placeholder={texts.placeholder_text}
          value={email}
          error={error}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          inputMode="email"
          testID={ids.INPUT}
          onChange={change}
        />
      </View>
      <ZUIButton
        testID={ids.UPDATE_BUTTON}
        disabled={!isAllowed}
        showLoader={isLoading}
        onPress={() => {
          update();
          onUpdate?.();
        }}
      >
        {texts.submit_cta}
      </ZUIButton>
      <SuccessPopup isVisible={isUpdated} text={texts.success_message} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1, gap: spacing.s6, padding: spacing.s6 },
}));
