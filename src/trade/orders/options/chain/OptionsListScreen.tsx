import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { OptionsListContainer } from './OptionsListContainer';

export function OptionsListScreen() {
  const { stockId } = useParams(ActRoutes.OPTIONS_LIST);
  return (
    <ScreenWrapper edges={['top', 'right', 'left']}>
      <OptionsListContainer key={stockId} stockId={stockId} />
    </ScreenWrapper>
  );
}
