/*
 * Asks in a modal whether income data should be fetched too, and hands the answer to the parent
 * when the customer continues. Dismissing it reports no answer.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { SingpassLogo } from '@/onboarding/identity/my-info/SingpassLogo';
import { useAppSelector } from '@/store/hooks';
import { getMyInfoExtraData } from '@/store/user/onboardingSelectors';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { Modal } from '@/ui/modals/Modal';
import { AppButton } from '@/ui/press/AppButton';
import { spacing } from '@/ui/theme/appTheme';

interface SingpassModalProps {
  visible: boolean;
  onProceed: (myInfoExtraData: boolean) => void;
  onDismiss: () => void;
}

/** Asks whether the income is to come with the identity. */
export function SingpassModal({ visible, onProceed, onDismiss }: SingpassModalProps) {
  const texts = useTranslations().my_info;
  const stored = useAppSelector(getMyInfoExtraData);
  // Undefined until the customer touches the checkbox. The state outlives a dismissal as long as
  // the parent keeps this component mounted and merely changes visible.
  const [chosen, setChosen] = useState<boolean>();
  // The customer's choice comes first, then the stored one, then true. A stored false with no
  // touch gives false; ticking the box then gives true. With || in place of ?? an unticked box
  // would jump back to true.
  const myInfoExtraData = chosen ?? stored ?? true;
  return (
    <Modal visible={visible} modalTheme="light" onDismiss={onDismiss} onRequestClose={onDismiss}>
      <Modal.Body style={{ gap: spacing.s, marginBottom: spacing.l }}>
        <SingpassLogo />
        <CheckboxWithLabel
          label={texts.income_info_text}
          value={myInfoExtraData}
          onChange={setChosen}
        />
      </Modal.Body>
      <Modal.Footer>
        <AppButton fullWidth onPress={() => onProceed(myInfoExtraData)}>
          {texts.continue_cta}
        </AppButton>
      </Modal.Footer>
    </Modal>
  );
}
