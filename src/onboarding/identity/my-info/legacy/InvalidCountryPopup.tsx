/*
 * Adapts MessageModal to a refusal message, with an optional second button that leads to the
 * login.
 */
import { useTranslations } from '@/localisation/context';

import { MessageModal } from './MessageModal';

interface InvalidCountryPopupProps {
  visible: boolean;
  message?: string;
  buttonText: string;
  onNext: () => void;
  onDismiss: () => void;
  /** Adds a way to the login. */
  onLogIn?: () => void;
}

/** Why the server can't accept somebody's details. */
export function InvalidCountryPopup({
  buttonText,
  onNext,
  onLogIn,
  ...modal
}: InvalidCountryPopupProps) {
  const { general } = useTranslations();
  return (
    <MessageModal
      {...modal}
      primaryText={buttonText}
      onPrimarySubmit={onNext}
      secondaryText={onLogIn && general.login_cta}
      onSecondarySubmit={onLogIn}
    />
  );
}
