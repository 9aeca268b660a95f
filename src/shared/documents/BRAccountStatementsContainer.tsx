/*
 * Lets the customer pick a year and a month and opens the PDF of the matching account statement.
 * State holds just the two picks; the statement itself is worked out from them on each render, so
 * a pick that the list doesn't have falls back to the latest statement instead of leaving the form
 * blank. The same `chosen` statement feeds both fields and the download, which keeps them in step.
 * An empty list shows a note in place of the form.
 */
import { useState } from 'react';

import { ProductEnum } from '@/constants/products';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { format, MONTH_YEAR_FORMAT } from '@/localisation/dates';
import { ACCOUNT_STATEMENTS_EVENTS } from '@/services/analytics/account';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { AccountStatement } from '@/store/user/records';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';
import dayjs from '@/utils/dayjs';

import { NoStatements, StatementForm } from './StatementForm';
import { useOpenPdf } from './useOpenPdf';

interface BRAccountStatementsContainerProps {
  accountStatements: readonly AccountStatement[];
  /** The brokerage unless told. */
  product?: ProductEnum;
  onDownloadStatements?: () => void;
  onMonthChange?: (month: string) => void;
  onYearChange?: (year: string) => void;
}

/**
 * The month is padded because these dates are compared as text: 2024 and 9 give "2024-09-01",
 * which sorts before "2024-10-01", while "2024-9-01" would sort after it.
 */
const firstDayOf = ({ year, month }: AccountStatement) =>
  `${year}-${String(month).padStart(2, '0')}-01`;
/** In English, for events and the names of files. */
const periodOf = (statement: AccountStatement, pattern: string) =>
  dayjs(firstDayOf(statement)).format(pattern);

/** Offers only the months that have a statement, and starts with the latest. */
export function BRAccountStatementsContainer({
  accountStatements,
  product = ProductEnum.ACTIVE_TRADING,
  onDownloadStatements,
  onMonthChange,
  onYearChange,
}: BRAccountStatementsContainerProps) {
  const texts = useTranslations().accountStatementsPage;
  const labels = useActTranslations().tax_statements_screen;
  const openPdf = useOpenPdf('br-acc-statement');
  const [year, setYear] = useState<string>();
  const [month, setMonth] = useState<number>();

  // Copied first, since `sort` reorders its array in place and this one belongs to the caller.
  // Newest first is what lets `find` and `all[0]` below mean "the latest".
  const all = [...accountStatements].sort((one, other) =>
    firstDayOf(other).localeCompare(firstDayOf(one)),
  );
  // Before a year is picked nothing matches, so the newest statement of all is taken. It is
  // undefined just for an empty list.
  const latestOfYear = all.find((statement) => statement.year === year) ?? all[0];
  if (!latestOfYear)
    return (
      <NoStatements
        title={texts.noStatementsAvailableText}
        description={texts.no_statements_available_text}
      />
    );

  // A `Set` keeps the order in which values came, so the years stay newest first.
  const years = [...new Set(all.map((statement) => statement.year))];
  const ofYear = all.filter((statement) => statement.year === latestOfYear.year);
  // A picked month outlives a change of year. With March picked, a year that has March shows
  // March, and one that has just November and December shows December.
  const chosen = ofYear.find((statement) => statement.month === month) ?? latestOfYear;
  const download = () => {
    const period = periodOf(chosen, MONTH_YEAR_FORMAT);
    onDownloadStatements?.();
    logAnalytics(ACCOUNT_STATEMENTS_EVENTS.DOWNLOAD_ACCOUNT_STATEMENT(product, period));
    const account = product === ProductEnum.ACTIVE_TRADING ? 'Brokerage' : 'Account';
    return openPdf(chosen.url, `${period} ${account} statement`);
  };
  return (
    <StatementForm
      downloadText={texts.br_downloadStatementCTA}
      passwordHeading={texts.br_passwordInstructionsCaption}
      passwordText={texts.br_passwordInstructionsText}
      onDownload={download}
    >
      <ZUISingleSelectBottomSheet
        label={labels.select_year_label}
        menuItems={years.map((value) => ({ label: value, value }))}
        value={chosen.year}
        onChange={(value) => {
          setYear(value);
          onYearChange?.(value);
        }}
      />
      <ZUISingleSelectBottomSheet
        label={labels.select_month_label}
        menuItems={ofYear.map((value) => ({ label: format(firstDayOf(value), 'MMMM'), value }))}
        value={chosen}
        onChange={(statement) => {
          setMonth(statement.month);
          onMonthChange?.(periodOf(statement, 'MMMM'));
        }}
      />
    </StatementForm>
  );
}
