import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate, type Values } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { RecurringOrderDeleteConfirmationTestIDs } from './testIds';

interface RecurringConfirmationModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  title: string;
  /** May hold `<bold>` and the placeholders of `values`. */
  description: string;
  /** Apart from the text, since a basket's name is whatever the customer typed. */
  values?: Values;
  isLoading?: boolean;
  testID?: string;
}

export function RecurringConfirmationModal({
  isVisible,
  onDismiss,
  onConfirm,
  title,
  description,
  values,
  isLoading = false,
  testID,
}: RecurringConfirmationModalProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={title}
      showCloseBtn={false}
      onDismiss={onDismiss}
    >
      <View testID={testID} style={styles.content}>
        <ZUITextView variant="Body2-Reg">
          <Interpolate
            str={description}
            values={values}
            components={{ bold: <ZUITextView variant="Sub3-Semi" /> }}
          />
        </ZUITextView>
        <View style={styles.buttons}>
          <ZUIButton
            uppercase
            variant="outlined"
            containerStyle={styles.button}
            onPress={onDismiss}
          >
            {general.dismiss_cta}
          </ZUIButton>
          <ZUIButton
            uppercase
            showLoader={isLoading}
            testID={RecurringOrderDeleteConfirmationTestIDs.CONFIRM_BTN}
            containerStyle={styles.button}
            onPress={onConfirm}
          >
            {general.confirm_cta}
          </ZUIButton>
        </View>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s6 },
  buttons: { flexDirection: 'row', gap: spacing.s3 },
  button: { flex: 1, minWidth: 0 },
}));
