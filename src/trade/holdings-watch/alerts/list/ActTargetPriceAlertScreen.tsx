import { useActTranslations } from '@/localisation/context';
import { LivePricesWrapper } from '@/trade/holdings-watch/alerts/LivePricesWrapper';
import { ActHeader } from '@/ui/bars/ActHeader';

import { EditSuccessBanner } from './EditSuccessBanner';
import { TargetPriceAlertContainer } from './TargetPriceAlertContainer';

export function ActTargetPriceAlertScreen() {
  const { title_text } = useActTranslations().target_price_alert_screen;
  return (
    <LivePricesWrapper>
      <ActHeader title={title_text} />
      <EditSuccessBanner />
      <TargetPriceAlertContainer />
    </LivePricesWrapper>
  );
}
