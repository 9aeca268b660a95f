import { QuestionSheet } from './QuestionSheet';

interface InvalidCountryPopupProps {
  isVisible: boolean;
  msg?: string;
  buttonText: string;
  onBtnPress: () => void;
}

/** Why the server can't accept somebody's details. */
export function InvalidCountryPopup({
  isVisible,
  msg,
  buttonText,
  onBtnPress,
}: InvalidCountryPopupProps) {
  return (
    <QuestionSheet
      isVisible={isVisible}
      text={msg}
      primaryText={buttonText}
      onPrimaryPress={onBtnPress}
    />
  );
}
