import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { EditOrderContainer } from './EditOrderContainer';

export function EditOrderScreen() {
  const params = useParams(ActRoutes.RECURRING_BUY_EDIT);
  return (
    <ScreenWrapper showStatusBar>
      <EditOrderContainer key={params.values.recurringOrderId} {...params} />
    </ScreenWrapper>
  );
}
