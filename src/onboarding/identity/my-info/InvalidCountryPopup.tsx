import { useTranslations } from '@/localisation/context';

import { QuestionSheet } from './QuestionSheet';

interface InvalidCountryPopupProps {
  isVisible: boolean;
  msg?: string;
  buttonText: string;
  onBtnPress: () => void;
  /** Adds a way to the login. */
  onLogIn?: () => void;
}

/** Why the server can't accept somebody's details. */
export function InvalidCountryPopup({
  isVisible,
  msg,
  buttonText,
  onBtnPress,
  onLogIn,
}: InvalidCountryPopupProps) {
  const { general } = useTranslations();
  return (
    <QuestionSheet
      isVisible={isVisible}
      text={msg}
      primaryText={buttonText}
      onPrimaryPress={onBtnPress}
      secondaryText={onLogIn && general.login_cta}
      onSecondaryPress={onLogIn}
    />
  );
}
