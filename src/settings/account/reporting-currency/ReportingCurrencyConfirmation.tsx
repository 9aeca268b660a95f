import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'reporting_currency_confirmation_container',
  DESCRIPTION: 'reporting_currency_confirmation_description',
  DISMISS_CTA: 'reporting_currency_confirmation_dismiss_cta',
  CONFIRM_CTA: 'save_cta',
});

interface ReportingCurrencyConfirmationProps {
  value: string;
  isVisible: boolean;
  /** The change is being sent: the sheet stays until it is answered. */
  isLoaderVisible: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
  testID?: string;
}

export function ReportingCurrencyConfirmation({
  value,
  isVisible,
  isLoaderVisible,
  onConfirm,
  onDismiss,
  testID = testIDs.CONTAINER,
}: ReportingCurrencyConfirmationProps) {
  const styles = useStyles();
  const { brand_refresh, general } = useTranslations();
  const texts = brand_refresh.reporting_currency_screen.confirmation_modal;
  return (
    <ZUIBottomSheetModal
      showCloseBtn={false}
      isVisible={isVisible}
      title={texts.caption}
      testID={testID}
      onDismiss={isLoaderVisible ? undefined : onDismiss}
    >
      <ZUITextView testID={testIDs.DESCRIPTION}>
        <Interpolate
          str={texts.description_text}
          values={{ currency: value }}
          components={{ bold: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
      <View style={styles.buttons}>
        <ZUIButton
          uppercase
          variant="outlined"
          size="medium"
          disabled={isLoaderVisible}
          testID={testIDs.DISMISS_CTA}
          containerStyle={styles.button}
          onPress={onDismiss}
        >
          {general.dismiss_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          size="medium"
          showLoader={isLoaderVisible}
          testID={testIDs.CONFIRM_CTA}
          containerStyle={styles.button}
          onPress={onConfirm}
        >
          {general.confirm_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s6 },
  button: { flex: 1 },
}));
