import { useParams } from '@/app/navigation/useParams';
import type { FeatureKey } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { formatNumberWithCommas, getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import { OwnMix } from '@/wealth/create/confirm/portfolio/OwnMix';

import { type EditedPortfolio, getBaseline } from './changes';
import { EditForm } from './EditForm';
import { EditPage, StoredPortfolio } from './EditPage';
import { Row, RowBox } from './Row';

export { testIds } from './EditForm';

/** Shows a portfolio's edited values, and saves them. */
export function EditPortfolioConfirm() {
  const { portfolioId, editedPortfolio, sourceScreen } = useParams(Routes.EDIT_PORTFOLIO_CONFIRM);
  return (
    <StoredPortfolio key={portfolioId} portfolioId={portfolioId}>
      {(portfolio) => (
        <EditPage>
          <EditForm
            portfolio={portfolio}
            editedPortfolio={editedPortfolio}
            sourceScreen={sourceScreen}
          >
            <Values portfolio={portfolio} edited={editedPortfolio} />
          </EditForm>
        </EditPage>
      )}
    </StoredPortfolio>
  );
}

function Values({ portfolio, edited }: { portfolio: Portfolio; edited: EditedPortfolio }) {
  const texts = useTranslations().portfolioData.editPortfolioConfirm;
  const { type, theme, currency, varChosen } = portfolio;
  const values = { ...getBaseline(portfolio), ...edited };
  const amount = (value: number | undefined) =>
    value === undefined ? '-' : getCurrencySign(currency) + formatNumberWithCommas(value);
  return (
    <>
      <FeatureToggle
        feature={`${type}.isInvestmentPortfolio` as FeatureKey}
        render={() => (
          <RowBox>
            <Row caption={texts.lumpsum} value={amount(values.depositOneTime)} />
            <Row caption={texts.monthly} value={amount(values.depositMonthly)} />
          </RowBox>
        )}
      />
      {values.riskSelected !== varChosen && (
        <RowBox>
          <Row caption={texts.current_risk} value={getNumberWithPercentSign(varChosen)} />
          <Row caption={texts.new_risk} value={getNumberWithPercentSign(values.riskSelected)} />
        </RowBox>
      )}
      {values.etfs && getIsCustomPortfolio(type, theme) && <OwnMix etfs={values.etfs} isLocked />}
    </>
  );
}
