/*
 * Takes the basket identifier from the route and passes it to the container, also as key, so that
 * another basket starts with fresh state.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { SmartBasketDetailsContainer } from './SmartBasketDetailsContainer';

export function SmartBasketDetailsScreen() {
  const { basketIdentifier } = useParams(ActRoutes.SMART_BASKET_DETAILS);
  return (
    <ScreenWrapper>
      <SmartBasketDetailsContainer key={basketIdentifier} basketIdentifier={basketIdentifier} />
    </ScreenWrapper>
  );
}
