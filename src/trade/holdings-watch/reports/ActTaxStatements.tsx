import { useState } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { useLoad } from '@/app/request/useLoad';
import { ActRoutes } from '@/constants/routes';
import { STATEMENT_TYPE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { fetchTaxStatements, type TaxStatement } from '@/store/trade-account/accountDataThunks';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { TaxStatementsContainer } from './TaxStatementsContainer';

export function ActTaxStatements() {
  const { statementType = STATEMENT_TYPE.ALL_STATEMENTS } = useParams(ActRoutes.TAX_STATEMENTS);
  const dispatch = useAppDispatch();
  const captions: Partial<Record<string, { caption: string }>> =
    useActTranslations().tax_statements_screen.statement_type;
  const load = useLoad<TaxStatement[]>(
    (done, failed) => dispatch(fetchTaxStatements(statementType, done, failed)),
    { key: statementType },
  );
  // A list stays until that of another type has arrived.
  const [statements, setStatements] = useState(load.data);
  if (load.data && load.data !== statements) setStatements(load.data);
  return (
    <AnimatedBarWrapper showBackButton product={null} title={captions[statementType]?.caption}>
      <WhenLoaded load={load} hasData={statements !== undefined && !load.hasFailed}>
        <TaxStatementsContainer statementType={statementType} taxStatements={statements ?? []} />
      </WhenLoaded>
    </AnimatedBarWrapper>
  );
}
