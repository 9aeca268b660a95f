import { useState } from 'react';

import { WhatsappConfirmationPopup } from '@/shared/help/WhatsappConfirmationPopup';

import { WhatsappPopup, type WhatsappPopupProps } from './WhatsappPopup';

interface AdvisorChatProps extends Omit<WhatsappPopupProps, 'onConfirm' | 'onDismiss'> {
  setVisible: (isVisible: boolean) => void;
}

/** The way into a chat with the adviser: the first message, then the notice that another app opens. */
export function AdvisorChat({ setVisible, ...popup }: AdvisorChatProps) {
  const [link, setLink] = useState<string>();
  return (
    <>
      <WhatsappPopup
        {...popup}
        onDismiss={() => setVisible(false)}
        onConfirm={(chatLink) => {
          setVisible(false);
          setLink(chatLink);
        }}
      />
      <WhatsappConfirmationPopup
        link={link ?? ''}
        isVisible={link !== undefined}
        setVisible={() => setLink(undefined)}
        attributeArray={popup.attributeArray}
      />
    </>
  );
}
