/*
 * Shows the rate and the lock-in term of a guaranteed portfolio in two rows, both read through
 * `useTermInfo`.
 */
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { FactRow } from '@/wealth/create/confirm/Fact';
import { Panel } from '@/wealth/create/confirm/Panel';

import { type LockInInfoCardProps, useTermInfo } from './useTermInfo';

export function LockInInfoCard(props: LockInInfoCardProps) {
  const texts = useTranslations().confirm_portfolio_screen.lock_in_info_card;
  // Until the catalogue has the rate, both values are undefined and a dash stands in, so the card
  // keeps its two rows while loading and after a failed load.
  const { rate = '-', term = '-' } = useTermInfo(props);
  return (
    <Panel>
      <FactRow>
        <ZUITextView variant="Sub3-Semi">{texts.rate_text}</ZUITextView>
        <ZUITextView variant="Sub3-Semi">{rate}</ZUITextView>
      </FactRow>
      <FactRow>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.lock_in_period_text}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {term}
        </ZUITextView>
      </FactRow>
    </Panel>
  );
}
