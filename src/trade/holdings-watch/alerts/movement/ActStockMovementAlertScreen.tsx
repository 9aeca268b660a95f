import { useActTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { StockMovementAlertContainer } from './StockMovementAlertContainer';

export function ActStockMovementAlertScreen() {
  const { stock_movement_alert_title } = useActTranslations().stock_movement_alert_screen;
  return (
    <ScreenWrapper>
      <AnimatedBarWrapper showBackButton product={null} title={stock_movement_alert_title}>
        <StockMovementAlertContainer />
      </AnimatedBarWrapper>
    </ScreenWrapper>
  );
}
