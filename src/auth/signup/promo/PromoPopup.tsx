import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { useTheme } from '@/ui/theme/useTheme';

import { usePromoCheck } from './usePromoCheck';

interface PromoPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** Gets a code that the server has confirmed. */
  onApply: (code: string) => void;
}

/** Takes a promotion code. */
export function PromoPopup({ isVisible, onDismiss, onApply }: PromoPopupProps) {
  const { general, create_account_screen, sign_up_screen: texts } = useTranslations();
  const { spacing } = useTheme();
  const [typed, setTyped] = useState('');
  const code = typed.trim();
  const checked = usePromoCheck(code);
  const isWrong = checked?.isValid === false;
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={texts.have_promo_code_text}
      onDismiss={onDismiss}
    >
      <ZUIFormTextInput
        label={create_account_screen.referral_code_text}
        value={typed}
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
        showLoader={code !== '' && !checked}
        state={checked?.isValid ? 'success' : isWrong ? 'error' : 'default'}
        infoMessage={checked?.message ?? (isWrong && texts.unknown_error_text)}
        onChange={setTyped}
      />
      <ZUIButton
        disabled={!checked?.isValid}
        containerStyle={{ marginTop: spacing.s6 }}
        onPress={() => onApply(code)}
      >
        {general.confirm_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}
