import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { ContractDetailsContainer } from './ContractDetailsContainer';
import { isDerivativeHolding } from './position';

export function ContractDetailsScreen() {
  const { option } = useParams(ActRoutes.CONTRACT_DETAILS);
  if (!isDerivativeHolding(option)) throw new Error('The holding is no option contract');
  return (
    <ScreenWrapper edges={['top', 'right', 'left']}>
      <ContractDetailsContainer option={option} />
    </ScreenWrapper>
  );
}
