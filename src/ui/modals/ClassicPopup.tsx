import { View } from 'react-native';

import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIModal } from './ZUIModal';

interface ClassicPopupProps {
  /** Callers that mount it only for the question leave it out. */
  isVisible?: boolean;
  text: string;
  primaryActionText: string;
  secondaryActionText?: string;
  onPrimaryAction: () => void;
  /** Also when the customer closes the question. */
  onSecondaryAction?: () => void;
  testID?: string;
}

/** A question of the older design with up to two answers. */
export function ClassicPopup({
  isVisible = true,
  text,
  primaryActionText,
  secondaryActionText,
  onPrimaryAction,
  onSecondaryAction,
  testID,
}: ClassicPopupProps) {
  const styles = useStyles();
  return (
    <ZUIModal
      isVisible={isVisible}
      label={text}
      testID={testID}
      showTitleBar={false}
      onDismiss={onSecondaryAction}
    >
      <ZUITextView variant="Body1-Reg">{text}</ZUITextView>
      <View style={styles.buttons}>
        {secondaryActionText && (
          <ZUIButton variant="outlined" containerStyle={styles.button} onPress={onSecondaryAction}>
            {secondaryActionText}
          </ZUIButton>
        )}
        <ZUIButton containerStyle={styles.button} onPress={onPrimaryAction}>
          {primaryActionText}
        </ZUIButton>
      </View>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s6 },
  button: { flex: 1 },
}));
