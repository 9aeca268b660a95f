/*
 * Draws one transaction with its name, status, date and amount, either as a plain row or as a
 * button with an arrow. The name comes from the store's mapping by type, with a translated
 * fallback. The status is settled in order: a failed payment first, then the step a transfer is
 * at, then the status of the transaction's first group. Both forms of the row share the same
 * content and differ only in the wrapper.
 */
import { View } from 'react-native';

import { getTransactionNameMapping } from '@/app/init/store/selectors';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';
import { useAppSelector } from '@/store/hooks';
import type { GroupedTransaction } from '@/store/portfolio/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { TimelineStatusTypeEnum, TransactionStatusEnum } from './constants';
import { amountOf, getTypeToDisplay, groupTransactionsByStatus, writeMoney } from './model';
import { StatusPill } from './StatusPill';

const testIds = addPackage({
  TRANSACTION_TYPE: 'transaction_type',
  GROUPED_TRANSACTION_ROW: 'grouped_transaction_row',
  NAV_ARROW_ICON: 'nav_arrow_icon',
  CURRENCY_VALUE: 'currency_value',
  TRANSACTION_DATE: 'transaction_date',
  TRANSACTION_STATUS: 'transaction_status',
  INSTANT_BADGE: 'instant_badge',
});

/**
 * The currency may be undefined and is passed to writeMoney as it is.
 */
interface GroupedTransactionsRowProps {
  currency: string | undefined;
  transaction: GroupedTransaction;
  /** Without it the row is only drawn, inside something that takes the press. */
  onPress?: (transaction: GroupedTransaction, typeName: string) => void;
  /** Off under a heading that names the day. */
  showDate?: boolean;
}

export function GroupedTransactionsRow({
  currency,
  transaction,
  onPress,
  showDate = true,
}: GroupedTransactionsRowProps) {
  const styles = useStyles();
  const split = useSplit();
  const { colors, fonts } = useTheme();
  const texts = useTranslations();
  const names = useAppSelector(getTransactionNameMapping);
  const { type, transferToTrade, date, isInstant, timeline } = transaction;
  // The key depends on transferToTrade as well as on the type. A key that the mapping lacks gives
  // the general text for other types, so the row has a name even for a type the app does not know.
  const name = names[getTypeToDisplay(type, transferToTrade)] ?? texts.transactions.other_type_text;
  // One failed step anywhere in the timeline is enough, whatever the other steps say. A
  // transaction without a timeline gives undefined, which counts as not failed.
  const hasFailed = timeline?.some((step) => step.paymentFailedMessage);
  // Failure is tested first because the same timeline may still hold a step in processing, whose
  // text would otherwise be shown. When pendingStatus gives nothing, the pill is left out.
  const status = hasFailed
    ? texts.transfer_timeline_screen.failed_text
    : pendingStatus(transaction, texts);

  // Built once, ahead of the branch below, so that the plain and the pressable row cannot drift
  // apart.
  const content = (
    <View style={split.row}>
      <View style={split.start}>
        <View style={styles.heading}>
          <ZUITextView testID={testIds.TRANSACTION_TYPE}>{name}</ZUITextView>
          {status && (
            <StatusPill
              background={hasFailed ? colors.R01 : undefined}
              color={hasFailed ? 'R02' : undefined}
              testID={testIds.TRANSACTION_STATUS}
            >
              {status}
            </StatusPill>
          )}
          {isInstant && (
            <View style={styles.instant} testID={testIds.INSTANT_BADGE}>
              <ZUIIcon source={LightningFilled} size={12} color="B07" />
              <ZUITextView variant="Caption1-Semi" color="B07">
                {texts.transactions.instant_text}
              </ZUITextView>
            </View>
          )}
        </View>
        {showDate && (
          <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.TRANSACTION_DATE}>
            {getDate(date)}
          </ZUITextView>
        )}
      </View>
      <ZUITextView variant="Sub3-Semi" style={fonts.figures} testID={testIds.CURRENCY_VALUE}>
        {writeMoney(currency, amountOf(transaction))}
      </ZUITextView>
    </View>
  );

  // The plain row has no padding of its own and relies on its container for it. It also has no
  // role and no arrow, which keeps it from looking like a second target inside a pressable card.
  if (!onPress)
    return (
      <View style={styles.row} testID={testIds.GROUPED_TRANSACTION_ROW}>
        {content}
      </View>
    );
  // The handler receives the name as well as the transaction, so the next screen can use the label
  // just shown without resolving it again.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      onPress={() => onPress(transaction, name)}
      style={[styles.row, styles.pressable]}
      testID={testIds.GROUPED_TRANSACTION_ROW}
    >
      {content}
      <ZUIIcon source={CaretRight} size={16} color="B03" testID={testIds.NAV_ARROW_ICON} />
    </AnimatedRipple>
  );
}

/** Nothing once it is completed. A transfer is called what its timeline calls it. */
function pendingStatus(row: GroupedTransaction, texts: Translations) {
  // Only the first group counts. If there are no groups the status is undefined, and the last line
  // of the function then gives undefined too.
  const status = groupTransactionsByStatus(row)[0]?.status;
  // Takes the first step that is in processing. Rows without a timeline, or with no such step,
  // fall through to the group's status.
  const step = row.timeline?.find(
    ({ timelineStatus }) => timelineStatus === TimelineStatusTypeEnum.PROCESSING,
  );
  // An empty text becomes undefined, so the row shows no pill rather than an empty one. The
  // group's status is not used as a substitute here.
  if (step) return step.displayedStatus || undefined;
  // The status value doubles as the key of its label: 'Requested' reads
  // texts.transaction_details_screen.Requested.
  return status === TransactionStatusEnum.COMPLETED
    ? undefined
    : status && texts.transaction_details_screen[status];
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  pressable: { minHeight: 48, paddingVertical: spacing.s2, paddingHorizontal: spacing.s4 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
  instant: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
