/*
 * Shows the rate and the lock-in term of a guaranteed portfolio side by side, or stacked where
 * text is large.
 */
import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { Fact, FactRow } from '@/wealth/create/confirm/Fact';
import {
  type LockInInfoCardProps,
  useTermInfo,
} from '@/wealth/create/confirm/overview/useTermInfo';
import { Panel } from '@/wealth/create/confirm/Panel';

const testIDs = addPackage({ TODAY_RATE: 'today_rate', TENURE: 'tenure' });

export function LockInInfoCard(props: LockInInfoCardProps) {
  const texts = useTranslations().confirm_portfolio_screen.lock_in_info_card;
  // The hook gets the props whole and returns ready texts. A missing one is no problem here, as
  // `Fact` shows a dash for it.
  const { rate, term } = useTermInfo(props);
  return (
    <Panel>
      <FactRow>
        <Fact caption={texts.rate_text} value={rate} testID={testIDs.TODAY_RATE} />
        <Fact isLast caption={texts.lock_in_period_text} value={term} testID={testIDs.TENURE} />
      </FactRow>
    </Panel>
  );
}
