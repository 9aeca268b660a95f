import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { ExerciseContractContainer } from './ExerciseContractContainer';

export function ExerciseContractScreen() {
  const { contract } = useParams(ActRoutes.EXERCISE_CONTRACT);
  return (
    <ScreenWrapper edges={['top', 'right', 'left']}>
      <ExerciseContractContainer contract={contract} />
    </ScreenWrapper>
  );
}
