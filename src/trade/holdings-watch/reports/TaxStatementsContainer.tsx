import { useState } from 'react';

import type { Country } from '@/constants/countries';
import { REGIONS } from '@/constants/regions';
import { STATEMENT_TYPE, type StatementType } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { NoStatements, StatementForm } from '@/shared/documents/StatementForm';
import { useOpenPdf } from '@/shared/documents/useOpenPdf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchTaxStatementLink, type TaxStatement } from '@/store/trade-account/accountDataThunks';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';

const { ALL_STATEMENTS, PORTFOLIO_STATEMENT, TAX_STATEMENT } = STATEMENT_TYPE;
const FILE_NAMES = {
  [TAX_STATEMENT]: 'Tax statement',
  [PORTFOLIO_STATEMENT]: 'Portfolio statement',
};

/** The service leaves the type out for tax statements, and doesn't keep to one case. */
const kindOf = ({ type }: TaxStatement) =>
  type?.toUpperCase() === PORTFOLIO_STATEMENT ? PORTFOLIO_STATEMENT : TAX_STATEMENT;

interface TaxStatementsContainerProps {
  taxStatements: readonly TaxStatement[];
  statementType: StatementType;
}

/** "2025–26" where the tax year isn't the calendar's. */
const nameOfYear = (year: number, region: Country) =>
  REGIONS[region].taxYearStart === 1 ? String(year) : `${year - 1}–${String(year).slice(-2)}`;

/** The yearly statements: one is chosen by its kind and its year. */
export function TaxStatementsContainer({
  taxStatements,
  statementType,
}: TaxStatementsContainerProps) {
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectAppCountry);
  const texts = useActTranslations().tax_statements_screen;
  const openPdf = useOpenPdf('br-tax-statement');
  const [kind, setKind] = useState<keyof typeof FILE_NAMES>();
  const [year, setYear] = useState<number>();

  const all = [...taxStatements].sort((one, other) => other.year - one.year);
  const latestOfKind = all.find((statement) => kindOf(statement) === kind) ?? all[0];
  if (!latestOfKind)
    return <NoStatements title={texts.empty_title} description={texts.empty_description} />;

  const kinds = [...new Set(all.map(kindOf))];
  const ofKind = all.filter((statement) => kindOf(statement) === kindOf(latestOfKind));
  const chosen = ofKind.find((statement) => statement.year === year) ?? latestOfKind;
  const fetchAddress = () =>
    new Promise<string | undefined>((resolve) => {
      dispatch(
        fetchTaxStatementLink(
          chosen,
          ({ url }) => resolve(url),
          () => resolve(undefined),
        ),
      );
    });
  return (
    <StatementForm
      downloadText={texts.download_cta}
      passwordHeading={texts.password_heading}
      passwordText={texts.password_text}
      onDownload={() =>
        openPdf(fetchAddress, `${nameOfYear(chosen.year, region)} ${FILE_NAMES[kindOf(chosen)]}`)
      }
    >
      {statementType === ALL_STATEMENTS && (
        <ZUISingleSelectBottomSheet
          label={texts.select_statement_label}
          menuItems={kinds.map((value) => ({ label: texts.statement_type[value].caption, value }))}
          value={kindOf(chosen)}
          onChange={setKind}
        />
      )}
      <ZUISingleSelectBottomSheet
        label={texts.select_year_label}
        menuItems={ofKind.map(({ year: value }) => ({ label: nameOfYear(value, region), value }))}
        value={chosen.year}
        onChange={setYear}
      />
    </StatementForm>
  );
}
