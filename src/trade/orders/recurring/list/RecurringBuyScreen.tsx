import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { RecurringBuyContainer } from './RecurringBuyContainer';

export function RecurringBuyScreen() {
  const { sourceScreen } = useParams(ActRoutes.RECURRING_BUY_STOCK);
  return (
    <ScreenWrapper>
      <RecurringBuyContainer sourceScreen={sourceScreen} />
    </ScreenWrapper>
  );
}
