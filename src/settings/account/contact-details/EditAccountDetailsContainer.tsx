import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OTP_SCREEN_TYPE } from '@/constants/auth';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ClassicPopup } from '@/ui/modals/ClassicPopup';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { EmailField } from './EmailField';
import { MobileFields } from './MobileFields';
import { useContactForm } from './useContactForm';

const testIds = addPackage({ CONFIRM_POPUP: 'confirm_popup' });

// Without the proof of an identity check the server takes no change in the brokerage's name.
const isAt = false;

/** Changes address and number in one form. */
export function EditAccountDetailsContainer() {
  const navigation = useAppNavigation();
  const texts = useTranslations().edit_account_details_screen;
  const { confirm_update_text, primary_action_cta, secondary_action_cta } =
    texts.confirm_update_modal;
  const styles = useStyles();
  const form = useContactForm({ isAt });
  const [isAsking, setAsking] = useState(false);

  const confirm = () => {
    setAsking(false);
    form.sendOtps((changes) =>
      navigation.push(Routes.OTP, {
        isAt,
        ...changes,
        screenType: OTP_SCREEN_TYPE.EDIT_ACCOUNT_OTP,
      }),
    );
  };
  return (
    <KeyboardHandledScrollView contentContainerStyle={styles.page}>
      <EmailField contact={form.contact} error={form.errors?.email} onChange={form.change} />
      <MobileFields
        showLetterIndex
        contact={form.contact}
        error={form.errors?.mobile}
        onChange={form.change}
      />
      {form.refusal && <ZUIBanner showInfoIcon type="error" text={form.refusal} />}
      <ZUIButton
        disabled={form.isUpdateDisabled}
        showLoader={form.isSending}
        onPress={() => setAsking(form.check(['email', 'mobile']))}
      >
        {texts.update_cta}
      </ZUIButton>
      <ClassicPopup
        isVisible={isAsking}
        testID={testIds.CONFIRM_POPUP}
        text={confirm_update_text}
        primaryActionText={primary_action_cta}
        secondaryActionText={secondary_action_cta}
        onPrimaryAction={confirm}
        onSecondaryAction={() => setAsking(false)}
      />
    </KeyboardHandledScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ page: { gap: spacing.s6, padding: spacing.s4 } }));
