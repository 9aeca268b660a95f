import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PromptSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  title: string;
  picture: ReactNode;
  message: string;
  acceptText: string;
  onAccept: () => void;
  /** Stands under the button, in place of a close button. */
  dismissText: string;
  testID?: string;
}

/** Invites to a step that can also wait. */
export function PromptSheet({
  picture,
  message,
  acceptText,
  onAccept,
  dismissText,
  ...sheet
}: PromptSheetProps) {
  const styles = useStyles();
  return (
    <ZUIBottomSheetModal {...sheet} showCloseBtn={false}>
      <View style={styles.content}>
        {picture}
        <ZUITextView variant="Body2-Reg" color="B01" style={styles.message}>
          {message}
        </ZUITextView>
      </View>
      <ZUIButton uppercase textVariant="Label2-Wide" onPress={onAccept}>
        {acceptText}
      </ZUIButton>
      <ZUITextButton
        upperCase
        textVariant="Label2-Wide"
        containerStyle={styles.dismiss}
        onPress={sheet.onDismiss}
      >
        {dismissText}
      </ZUITextButton>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: {
    alignItems: 'center',
    gap: spacing.s5,
    marginTop: spacing.s2,
    marginBottom: spacing.s6,
  },
  message: { textAlign: 'center' },
  dismiss: { alignSelf: 'center', marginTop: spacing.s4 },
}));
