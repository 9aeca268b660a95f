import { useEffect, useEffectEvent } from 'react';

import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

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
  const styles = useStyles();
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
      buttonContainerStyle={styles.primary}
      onPrimaryPress={onPrimaryCtaPress}
      onSecondaryPress={onSecondaryCtaPress}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" style={styles.description}>
        {description}
      </ZUITextView>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  description: { marginBottom: spacing.s6 },
  primary: { borderColor: colors.R02, backgroundColor: colors.R02 },
}));
