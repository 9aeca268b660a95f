import { useState } from 'react';
import { View } from 'react-native';

import { PartyFilled } from '@/forms-charts/icons/PartyFilled';
import { useTranslations } from '@/localisation/context';
import { PROMO_CODE_MODAL_EVENTS as promoCodeModalEvents } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ConfirmationPopup } from '@/ui/modals/ConfirmationPopup';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { AddPromoCodeModalContent } from './AddPromoCodeModalContent';
import { testIds } from './testIds';
import { useAddPromoCode } from './useAddPromoCode';

interface AddPromoCodeComponentProps {
  isPromoCodeApplied: boolean;
  onPromoCodeApplied: (applied: boolean) => void;
}

/** Offers to apply a promotion code. Only a verified one can be applied. */
export function AddPromoCodeComponent({
  isPromoCodeApplied,
  onPromoCodeApplied,
}: AddPromoCodeComponentProps) {
  const styles = useStyles();
  const texts = useTranslations().add_promo_code;
  const promo = useAddPromoCode();
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState('');

  const open = () => {
    logAnalytics(promoCodeModalEvents.APPLY_PROMO_PROMPT_CLICK());
    setOpen(true);
    logAnalytics(promoCodeModalEvents.APPLY_PROMO_POPUP_LOAD());
  };
  const dismiss = () => {
    logAnalytics(promoCodeModalEvents.CANCEL_PROMO_CLICK());
    setOpen(false);
  };
  const changeCode = (typed: string) => {
    setCode(typed.trim());
    promo.setIsVerifyCodeSuccess(false);
    promo.setErrorVerifyCode('');
    promo.setErrorApplyCode('');
  };
  const apply = () => {
    promo.setErrorApplyCode('');
    promo.applyPromoCode(code, () => {
      setOpen(false);
      onPromoCodeApplied(true);
    });
  };

  return (
    <View style={styles.row}>
      <ZUIIcon source={PartyFilled} size={16} color={isPromoCodeApplied ? 'GR02' : 'B07'} />
      {isPromoCodeApplied ? (
        <ZUITextView variant="Body2-Reg" color="GR02" testID={testIds.AddPromoCodeSuccessMessage}>
          {texts.success_text}
        </ZUITextView>
      ) : (
        <ZUITextButton size="small" upperCase={false} onPress={open}>
          {texts.prompt_cta}
        </ZUITextButton>
      )}
      <ThemeProvider theme={lightTheme}>
        <ConfirmationPopup
          modalVisible={isOpen}
          modalTheme="light"
          testID={testIds.AddPromoCodeModal}
          submitTestID={testIds.AddPromoCodeModal_CTA}
          submitText={texts.apply_cta}
          dismissText={texts.cancel_cta}
          isDisabledSubmitButton={!promo.isVerifyCodeSuccess || promo.isApplyingPromoCode}
          onSubmit={apply}
          onDismiss={dismiss}
        >
          <AddPromoCodeModalContent code={code} promo={promo} onChange={changeCode} />
        </ConfirmationPopup>
      </ThemeProvider>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    minHeight: 44,
  },
}));
