/*
 * Frames a yes-or-no question in a popup: a heading, whatever the caller puts below it, and two
 * buttons. It keeps no state, so the caller decides when it is visible and has to hide it in both
 * callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { spacing } from '@/ui/theme/tokens';

import { SummaryText } from './SummaryText';

/**
 * The part a hook can supply, apart from the wording, so that a caller can spread it in one go.
 */
export interface QuestionProps {
  visible: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

interface Props extends QuestionProps {
  texts: { heading_text: string; confirm_button_cta: string; cancel_cta: string };
  testID?: string;
  children: ReactNode;
}

/** Asks before a step that changes what the customer will invest in. */
export function Question({ visible, onConfirm, onClose, texts, testID, children }: Props) {
  // Dismissing the popup and pressing the second button both end in onClose.
  return (
    <ChoicePopup
      isVisible={visible}
      label={texts.heading_text}
      onDismiss={onClose}
      primaryText={texts.confirm_button_cta}
      onPrimaryPress={onConfirm}
      secondaryText={texts.cancel_cta}
      onSecondaryPress={onClose}
    >
      <View testID={testID} style={{ gap: spacing.s3 }}>
        <SummaryText role="heading" variant="headline4">
          {texts.heading_text}
        </SummaryText>
        {children}
      </View>
    </ChoicePopup>
  );
}
