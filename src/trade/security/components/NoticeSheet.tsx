/*
 * Lays out a picture, a title, a description and a single button in a modal sheet. Whether it is
 * open is up to the parent, whose `isVisible` and `onDismiss` go straight on to the modal.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NoticeSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  picture: ReactNode;
  title: string;
  description: ReactNode;
  buttonText: string;
  /** In place of `onDismiss`, for the button. */
  onButtonPress?: () => void;
  testID?: string;
  /**
   * Takes all three ids or none, as a record with one missing doesn't type-check.
   */
  testIDs?: Record<'title' | 'description' | 'button', string>;
}

/** Says with a picture why something can't be done now. */
export function NoticeSheet({
  picture,
  title,
  description,
  buttonText,
  onButtonPress,
  testIDs,
  ...sheet
}: NoticeSheetProps) {
  const styles = useStyles();
  // The title is used twice, as the modal's label and as the visible heading. A press calls just
  // one handler, so an `onButtonPress` that should also close the sheet has to do so itself.
  return (
    <ZUIBottomSheetModal {...sheet} label={title}>
      <View style={styles.content}>
        {picture}
        <ZUITextView
          role="heading"
          variant="Price4-Reg"
          testID={testIDs?.title}
          style={styles.centred}
        >
          {title}
        </ZUITextView>
        <ZUITextView color="B03" testID={testIDs?.description} style={styles.centred}>
          {description}
        </ZUITextView>
      </View>
      <ZUIButton uppercase testID={testIDs?.button} onPress={onButtonPress ?? sheet.onDismiss}>
        {buttonText}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}

/**
 * `alignItems` centres the boxes only; `centred` is needed as well for the lines of a text that
 * wraps.
 */
const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s3, marginBottom: spacing.s6 },
  centred: { textAlign: 'center' },
}));
