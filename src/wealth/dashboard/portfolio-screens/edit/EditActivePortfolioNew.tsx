import type { ReactNode } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';

import { EditForm } from './EditForm';
import { EditPage, StoredPortfolio } from './EditPage';
import type { EditParams } from './params';
import { Row, RowBox } from './Row';

/** Edits a portfolio whose type has no page of its own. */
export function EditActivePortfolioNew() {
  return <PlainEdit {...useParams(Routes.EDIT_ACTIVE_PORTFOLIO_NEW)} />;
}

export function PlainEdit({
  portfolioId,
  sourceScreen,
  notice,
}: EditParams & { notice?: ReactNode }) {
  const texts = useTranslations().editActivePortfolioPopup;
  const currencies: Partial<Record<string, string>> = { USD: texts.usd, SGD: texts.sgd };
  const goals: Partial<Record<string, string>> = texts.goals;
  return (
    <StoredPortfolio key={portfolioId} portfolioId={portfolioId}>
      {(portfolio) => (
        <EditPage>
          <EditForm portfolio={portfolio} sourceScreen={sourceScreen}>
            <RowBox>
              <Row caption={texts.investmentGoal} value={goals[portfolio.goalObjective] ?? '-'} />
              <Row
                caption={texts.reportingCurrency}
                value={currencies[portfolio.currency] ?? portfolio.currency}
              />
            </RowBox>
            {notice}
          </EditForm>
        </EditPage>
      )}
    </StoredPortfolio>
  );
}
