import { useEffect, useEffectEvent } from 'react';

import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ActionConfirmationPopupProps {
  visible: boolean;
  description: string;
  primaryCtaText: string;
  secondayCtaText: string;
  onPrimaryCtaPress: () => void;
  onSecondaryCtaPress: () => void;
  onDismiss: () => void;
  /** Called each time it comes up. */
  onLoad?: () => void;
}

/** Asks before something is done for good. */
export function ActionConfirmationPopup({
  visible,
  description,
  primaryCtaText,
  secondayCtaText,
  onPrimaryCtaPress,
  onSecondaryCtaPress,
  onDismiss,
  onLoad,
}: ActionConfirmationPopupProps) {
  const { spacing } = useTheme();
  const load = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    if (visible) load();
  }, [visible]);
  return (
    <ChoicePopup
      isVisible={visible}
      label={description}
      primaryText={primaryCtaText}
      secondaryText={secondayCtaText}
      onPrimaryPress={onPrimaryCtaPress}
      onSecondaryPress={onSecondaryCtaPress}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" style={{ marginBottom: spacing.s6 }}>
        {description}
      </ZUITextView>
    </ChoicePopup>
  );
}
