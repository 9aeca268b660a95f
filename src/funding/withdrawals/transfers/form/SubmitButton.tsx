import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIButton } from '@/ui/press/ZUIButton';

import { transferFormTestIDs as testIds } from './testIds';

/** The form settles before the button follows it. */
const SETTLING_TIME = 100;
/** For the keyboard to leave. */
export const KEYBOARD_TIME = 200;

const WIDE = { flex: 1 };

interface SubmitButtonProps {
  isValid: boolean;
  /** Has a portfolio been chosen that gets the money? */
  hasTransferPortfolio: boolean;
  isTradeTransfer: boolean;
  showLoader: boolean;
  setApiError: (message: string) => void;
  /** Asks for the confirmation. */
  setConfirmPopup: () => void;
}

export function SubmitButton({
  isValid,
  hasTransferPortfolio,
  isTradeTransfer,
  showLoader,
  setApiError,
  setConfirmPopup,
}: SubmitButtonProps) {
  const texts = useTranslations().internal_transfer_screen.transfer_fund_form;
  const after = useDelay();
  const hasDestination = isTradeTransfer || hasTransferPortfolio;
  const isReady = isValid && hasDestination;
  const [isEnabled, setEnabled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setEnabled(isReady), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isReady]);

  const submit = () => {
    if (!hasDestination) return setApiError(texts.choose_portfolio_error_text);
    if (!isValid) return;
    Keyboard.dismiss();
    after(KEYBOARD_TIME, setConfirmPopup);
  };
  return (
    <ZUIButton
      uppercase
      disabled={!isEnabled}
      showLoader={showLoader}
      containerStyle={WIDE}
      testID={testIds.SUBMIT_CTA}
      onPress={submit}
    >
      {texts.request_transfer_cta}
    </ZUIButton>
  );
}
