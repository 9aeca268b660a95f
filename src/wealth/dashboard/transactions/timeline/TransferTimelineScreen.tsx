import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_TIMELINE_EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { TimelineStatusEnum, TransactionTypeEnum } from '@/wealth/dashboard/transactions/constants';
import type { TransactionParams } from '@/wealth/dashboard/transactions/params';
import { useTransaction } from '@/wealth/dashboard/transactions/useTransaction';

import { Timeline } from './Timeline';
import { type TimelineItem, transformTimeline } from './transformTimeline';
import { useCancelTransfer } from './useCancelTransfer';

const testIds = addPackage({
  TIMELINE_CANCEL: 'timeline_cancel',
  CONTAINER: 'container',
  TIMELINE_CANCEL_TEXT: 'timeline_cancel_text',
});

export function TransferTimelineScreen() {
  return <TransferTimelineContainer {...useParams(Routes.TRANSFER_TIMELINE)} />;
}

/** Money on its way out of a portfolio, step by step. It can be called back until work on it begins. */
function TransferTimelineContainer(params: TransactionParams) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { transfer_timeline_screen: texts, transactions } = useTranslations();
  const row = useTransaction(params);
  const cancel = useCancelTransfer(params, row?.withdrawalId);
  const { transactionType } = params;
  useEffect(() => {
    logAnalytics(TRANSFER_TIMELINE_EVENTS.SCREEN_LOAD(transactionType));
  }, [transactionType]);

  const { proceed_cta, go_back_cta, okay_cta } = texts.cancel_popup_section;
  const question =
    row?.type === TransactionTypeEnum.INTERNAL_TRANSFER_OUT
      ? transactions.cancel_internal_transfer_message_text
      : transactions.cancel_withdrawal_message_text;

  return (
    <AnimatedBarWrapper
      product={ProductEnum.WEALTH}
      showBackButton
      title={transactionType}
      testID={testIds.CONTAINER}
      contentContainerStyle={styles.content}
    >
      <Timeline
        data={transformTimeline(row?.timeline, colors, texts.failed_text)}
        renderDetail={renderDetail}
      />
      {row?.status === TimelineStatusEnum.RECEIVED && (
        <ZUIButton
          uppercase
          size="large"
          variant="outlined"
          textVariant="Label2-Wide"
          onPress={cancel.ask}
          testID={testIds.TIMELINE_CANCEL}
        >
          {texts.cancel_request_cta}
        </ZUIButton>
      )}
      <ChoicePopup
        isVisible={cancel.isVisible}
        onDismiss={cancel.close}
        primaryText={cancel.refusal ? okay_cta : proceed_cta}
        onPrimaryPress={cancel.refusal ? cancel.close : cancel.handleCancelRequest}
        showPrimaryBtnLoader={cancel.isSubmitting}
        secondaryText={cancel.refusal ? undefined : go_back_cta}
        onSecondaryPress={cancel.close}
      >
        <Announced>
          <ZUITextView variant="Sub3-Semi" testID={testIds.TIMELINE_CANCEL_TEXT}>
            {cancel.refusal || question}
          </ZUITextView>
        </Announced>
      </ChoicePopup>
    </AnimatedBarWrapper>
  );
}

const renderDetail = ({ scheduledTime, delayedText, failedText }: TimelineItem) => (
  <>
    <AppTextWrapper text={scheduledTime} color="B03" />
    <AppTextWrapper text={delayedText} color="B03" />
    <AppTextWrapper text={failedText} color="R02" />
  </>
);

function AppTextWrapper({ text, color }: { text?: string; color: ColorName }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <ZUITextView variant="Caption1-Reg" color={color} style={styles.detail}>
      {text}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
  detail: { marginTop: spacing.s2 },
}));
