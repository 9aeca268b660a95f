/*
 * Tells the customer the amount and rate that were locked in, then leaves for the portfolio
 * without a tap. Amount and rate come from the route's params, while the currency, which picks the
 * wording, is looked up in the store. Going back is blocked meanwhile, so the timer is the way
 * out.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { formatFmsNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { Announced } from '@/ui/feedback/Announced';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useIsInFront } from '@/ui/hooks/useIsInFront';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LOCK_IN_EVENTS } from './events';
import type { LockInSuccessParams } from './params';
import { useOpenLockedPortfolio } from './useOpenLockedPortfolio';

const SHOWN_FOR = 3_000;
/**
 * Answering true marks the back press as dealt with, so nothing else acts on it. Being defined out
 * here, it is the same function in every render.
 */
const stay = () => true;

/** Confirms a lock-in, and moves on to the portfolio by itself. */
export function LockInSuccessContainer({ amount, rate, ...params }: LockInSuccessParams) {
  const styles = useStyles();
  const texts = useTranslations().lockin_success_screen;
  const currency = useAppSelector((state) => getPortfolio(state, params.portfolioId)?.currency);
  // A portfolio that isn't in the store has no currency and gets the general text.
  const text = currency === 'USD' ? texts.success_usd_text : texts.success_text;
  useBackHandler(stay);
  // The delay is given only while the page is in front, so that it doesn't navigate from behind
  // another one.
  useTimeout(useOpenLockedPortfolio(params), useIsInFront() ? SHOWN_FOR : undefined);
  // Logged on arrival, and again only if the rate in the params changes.
  useEffect(() => logAnalytics(LOCK_IN_EVENTS.successLoad(rate)), [rate]);
  return (
    <Announced>
      <View style={styles.page}>
        <ZUITextView role="heading" variant="Price3-Reg" style={styles.centred}>
          {texts.page_title_text}
        </ZUITextView>
        <TradeSuccessDrawing width={216} height={180} />
        <ZUITextView variant="Body1-Reg" style={styles.centred}>
          {interpolate(text, { amount: formatFmsNumber(amount), rate })}
        </ZUITextView>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    padding: spacing.s6,
    backgroundColor: colors.G01,
  },
  centred: { textAlign: 'center' },
}));
