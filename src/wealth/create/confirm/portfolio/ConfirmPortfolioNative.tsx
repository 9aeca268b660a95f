import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { ConfirmPortfolioForm } from './ConfirmPortfolioForm';
import { testIds } from './testIds';

/** The last page before a portfolio is created, for all but the guaranteed ones. */
export function ConfirmPortfolioNative() {
  const params = useParams(Routes.CONFIRM_PORTFOLIO_NATIVE);
  const { title } = useTranslations().confirmPortfolio;
  const { portfolio, etfList, childPortfolioData, goBack } = params;
  return (
    <ZUIPageWrapper testID={testIds.CONTAINER} navigationBarProps={{ title, goBack: goBack?.run }}>
      {/* Opened anew for another portfolio, it starts afresh. */}
      <ConfirmPortfolioForm
        key={JSON.stringify([portfolio, etfList, childPortfolioData])}
        params={params}
      />
    </ZUIPageWrapper>
  );
}
