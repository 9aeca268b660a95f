import { useEffect } from 'react';
import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ACT_FEEDBACK_EVENTS } from '@/settings/event-tables/feedbackEvents';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  THANK_YOU_MODAL: 'THANK_YOU_MODAL',
  THANK_YOU_MODAL_TITLE: 'MODAL_TITLE',
  THANK_YOU_MODAL_DESCRIPTION: 'MODAL_DESCRIPTION',
});

interface ThankYouModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

export function ThankYouModal({ isVisible, onDismiss }: ThankYouModalProps) {
  const styles = useStyles();
  const { title, description } = useTranslations().brand_refresh.feedback_screen.thank_you_modal;
  useEffect(() => {
    if (isVisible) logAnalytics(ACT_FEEDBACK_EVENTS.thankYouModalLoad());
  }, [isVisible]);
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      label={title}
      testID={testIds.THANK_YOU_MODAL}
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        <ZUITextView
          role="heading"
          variant="Price4-Reg"
          testID={testIds.THANK_YOU_MODAL_TITLE}
          style={styles.centred}
        >
          {title}
        </ZUITextView>
        <ZUITextView
          color="B03"
          testID={testIds.THANK_YOU_MODAL_DESCRIPTION}
          style={styles.centred}
        >
          {description}
        </ZUITextView>
        <TradeSuccessDrawing width={152} />
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s3 },
  centred: { textAlign: 'center' },
}));
