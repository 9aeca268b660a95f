import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { TransactionState, TransitType } from '@/constants/wealth';
import { Clock } from '@/forms-charts/icons/Clock';
import { formatCurrency } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { FundsInTransitItem } from '@/store/portfolio/records';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CancelWithdrawal } from './CancelWithdrawal';
import { Transaction } from './Transaction';
import { TransitProgress } from './TransitProgress';
import { countStepsDone, TRANSIT_KINDS } from './transitSteps';

interface FundsInTransitCardProps extends FundsInTransitItem {
  portfolioId: number;
  portfolioName: string;
  portfolioType: string;
}

/** One movement, and how far it has come. */
export function FundsInTransitCard(movement: FundsInTransitCardProps) {
  const styles = useStyles();
  const texts = useTranslations().funds_in_transit;
  const { transitType, transferType, currentState, duration, isProcessing } = movement;
  const { delayMessage, paymentFailedMessage } = movement;
  const { name, steps } = TRANSIT_KINDS[transitType];
  const done = countStepsDone(currentState);
  const isCancelled = currentState === TransactionState.CANCELLED;
  const isPending = !isCancelled && done < steps.length;
  const hasMethod = transitType === TransitType.TRANSFER_IN && transferType;
  const amount = formatCurrency(movement.amount, movement.currency as Currency);

  return (
    <View style={styles.card}>
      <Transaction
        transactionType={hasMethod ? `${texts[name]} (${transferType})` : texts[name]}
        amount={amount}
        dateTime={format(movement.dateTimeUTC, `${DATE_FORMAT}, HH:mm`)}
        from={movement.from}
        to={movement.to}
      />
      {isCancelled ? (
        <ZelBadge text={texts.cancelled_text} />
      ) : (
        <TransitProgress steps={steps.map((step) => texts[step])} done={done} />
      )}
      {(paymentFailedMessage || delayMessage) && (
        <ZUITextView variant="Caption1-Reg" color={paymentFailedMessage ? 'R02' : 'B03'}>
          {paymentFailedMessage || delayMessage}
        </ZUITextView>
      )}
      {isPending && !paymentFailedMessage && Boolean(duration) && (
        <View style={styles.estimate}>
          <ZUIIcon source={Clock} size={16} color="G04" />
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.wide}>
            {interpolate(texts.estimated_time_text, { duration })}
          </ZUITextView>
        </View>
      )}
      {isPending && !isProcessing && transitType === TransitType.TRANSFER_OUT && (
        <CancelWithdrawal {...movement} amount={amount} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
  },
  estimate: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wide: { flex: 1 },
}));
