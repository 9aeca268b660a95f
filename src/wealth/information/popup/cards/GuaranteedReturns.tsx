/*
 * Loads the guaranteed terms of a portfolio through a hook and lists them in a table with a
 * disclaimer below. If loading fails, a compact error with a retry takes the place of the whole
 * card.
 */
import { useTranslations } from '@/localisation/context';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { DisclaimerPopup } from '@/wealth/information/popup/shared/DisclaimerPopup';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CardBody } from './CardBody';
import { useGuaranteedTerms } from './shared/returnRows';

/** The terms on offer, each with the rate that it locks in. */
export function GuaranteedReturns({ portfolioType }: PopupCardProps) {
  const texts = useTranslations();
  const { rate_caption, term_caption } = texts.portfolio_data_screen.fd_returns;
  const disclaimer = texts.select_portfolio_popup_tabs.plova_guarnteed_disclaimer_text;
  const { terms, hasFailed, retry } = useGuaranteedTerms(portfolioType);
  if (hasFailed) return <LoadFailed compact onRetry={retry} />;
  // The rate goes in the left column although it is the term's `value`, and the term's `label`
  // goes in the right: a value of 4.5 labelled "3 months" reads "4.5% p.a." and then "3 months".
  return (
    <CardBody>
      <Table
        headerLeftLabel={rate_caption}
        headerRightLabel={term_caption}
        labelTextVariant="Sub3-Semi"
        data={terms.map(({ value, label }) => ({ label: `${value}% p.a.`, value: label }))}
      />
      {disclaimer !== '' && <DisclaimerPopup disclaimerText={disclaimer} />}
    </CardBody>
  );
}
