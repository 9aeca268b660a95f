import { MessageModal } from './MessageModal';

interface InvalidCountryPopupProps {
  visible: boolean;
  message?: string;
  buttonText: string;
  onNext: () => void;
  onDismiss: () => void;
}

/** Why the server can't accept somebody's details. */
export function InvalidCountryPopup({ buttonText, onNext, ...modal }: InvalidCountryPopupProps) {
  return <MessageModal {...modal} primaryText={buttonText} onPrimarySubmit={onNext} />;
}
