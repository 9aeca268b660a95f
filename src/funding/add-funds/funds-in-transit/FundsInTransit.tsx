import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { FundsInTransitContainer } from './FundsInTransitContainer';

export function FundsInTransit() {
  const { portfolioId } = useParams(Routes.FUNDS_IN_TRANSIT);
  const texts = useTranslations().funds_in_transit;
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={texts.screen_caption}>
      <FundsInTransitContainer key={portfolioId} portfolioId={portfolioId} />
    </PageWrapper>
  );
}
