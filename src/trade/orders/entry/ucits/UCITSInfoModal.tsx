import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT, DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useUcitsLocalDates } from '@/trade/orders/entry/useUcitsLocalDates';
import { ucitsInfoBannerTestIDs as testIDs } from '@/trade/security/testIds';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** The three steps of an order for a UCITS fund, with the times of the current cycle. */
export function UCITSInfoModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) {
  const texts = useActTranslations().stock_details_screen.ucits_info_modal;
  const { orderScheduledTime: scheduled, orderExecutionTime: executed } = useUcitsLocalDates();
  if (!scheduled || !executed) return null;

  const steps = [
    ['submitted', testIDs.INFO_ORDER_SUBMITTED, scheduled.format(DATE_FORMAT_INPUT_WITH_TIME)],
    ['scheduled', testIDs.INFO_ORDER_SCHEDULED, scheduled.format(DATE_FORMAT_INPUT)],
    ['executed', testIDs.INFO_ORDER_EXECUTED, executed.format(DATE_FORMAT_INPUT_WITH_TIME)],
  ] as const;
  return (
    <ZUIBottomSheet isVisible={isVisible} title={texts.title_text} onDismiss={onClose}>
      {steps.map(([step, testID, time], index) => (
        <InfoItem
          key={step}
          title={texts[`info_order_${step}_title_text`]}
          caption={interpolate(texts[`info_order_${step}_caption_text`], { time })}
          content={texts[`info_order_${step}_content_text`]}
          isFirstItem={index === 0}
          isLastItem={index === steps.length - 1}
          testID={testID}
        />
      ))}
    </ZUIBottomSheet>
  );
}

interface InfoItemProps {
  title: string;
  caption: string;
  content: string;
  isFirstItem: boolean;
  isLastItem: boolean;
  testID: string;
}

function InfoItem({ title, caption, content, isFirstItem, isLastItem, testID }: InfoItemProps) {
  const styles = useStyles();
  return (
    <View accessible testID={testID} style={styles.step}>
      <View style={styles.marker}>
        <View style={[styles.above, !isFirstItem && styles.line]} />
        <View style={styles.circle} />
        <View style={[styles.below, !isLastItem && styles.line]} />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" testID={testIDs.INFO_MODAL_CONTENT_TITLE_TEXT}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" testID={testIDs.INFO_MODAL_CONTENT_CAPTION_TEXT}>
          {caption}
        </ZUITextView>
        <ZUITextView
          variant="Body2-Reg"
          color="B03"
          testID={testIDs.INFO_MODAL_CONTENT_CONTENT_TEXT}
        >
          {content}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  step: { flexDirection: 'row', gap: spacing.s3 },
  marker: { alignItems: 'center' },
  above: { width: 1, height: 10 },
  below: { width: 1, flex: 1 },
  line: { backgroundColor: colors.B07 },
  circle: { width: 8, height: 8, borderWidth: 1, borderRadius: 4, borderColor: colors.B07 },
  texts: { flex: 1, gap: spacing.s1, paddingTop: spacing.s1, paddingBottom: spacing.s4 },
}));
