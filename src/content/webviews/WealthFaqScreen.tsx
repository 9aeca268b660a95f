import { type RouteProp, useRoute } from '@react-navigation/native';

import { Routes } from '@/constants/routes';
import { ActHeader } from '@/trade/security/components/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { FaqContainer, type FaqParams } from './FaqContainer';

/** Questions about managed portfolios. */
export function WealthFaqScreen() {
  const { params } = useRoute<RouteProp<Record<string, FaqParams | undefined>>>();
  return (
    <ScreenWrapper product={null}>
      <FaqContainer headerComponent={ActHeader} routeName={Routes.FAQ} {...params} />
    </ScreenWrapper>
  );
}
