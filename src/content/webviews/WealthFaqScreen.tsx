import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { FaqContainer } from '@/shared/webviews/FaqContainer';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

/** Questions about managed portfolios. */
export function WealthFaqScreen() {
  const params = useParams(Routes.FAQ);
  return (
    <ScreenWrapper product={null}>
      <FaqContainer headerComponent={ActHeader} routeName={Routes.FAQ} {...params} />
    </ScreenWrapper>
  );
}
