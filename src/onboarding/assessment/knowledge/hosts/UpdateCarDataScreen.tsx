import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { InvestmentKnowledgeForAt } from '@/onboarding/assessment/knowledge/legacy/InvestmentKnowledgeForAt';
import { useAppDispatch } from '@/store/hooks';
import { fetchSecurityMetaData } from '@/trade/security/store/thunks';
import { ActHeader } from '@/ui/bars/ActHeader';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

/** Lifts the restriction of a security for somebody who has taken the tutorial since. */
export function UpdateCarDataScreen() {
  const dispatch = useAppDispatch();
  const { screen_caption } = useActTranslations().update_car_data_screen;
  const { stockId } = useParams(Routes.UPDATE_CAR_DATA);
  return (
    <PageWrapper product={ProductEnum.ACTIVE_TRADING} edges={['left', 'right']}>
      <ActHeader title={screen_caption} />
      <InvestmentKnowledgeForAt
        insideStockDetails
        product={ProductEnum.ACTIVE_TRADING}
        onSubmitSuccessful={() => dispatch(fetchSecurityMetaData(stockId))}
      />
    </PageWrapper>
  );
}
