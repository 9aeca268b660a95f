/*
 * Lists the funds from `useFunds` with their shares in a table, puts a description under each and
 * closes with a general text on the composition. Unlike the Funds card, which reads the same hook,
 * it shows neither ISIN nor documents and does not depend on the country.
 */
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getEtfDescription } from '@/wealth/catalogue/store/etfDetails';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CardBody } from './CardBody';
import { useFunds } from './shared/compositionRows';
import { withPercent } from './shared/ShownRow';

/** The funds that hold the cash, and what each of them does. */
export function PopupCashCompositionCard({ portfolioType }: PopupCardProps) {
  const styles = useStyles();
  const { select_portfolio_new: texts, select_portfolio_popup_tabs } = useTranslations();
  // The whole fund is handed to `getEtfDescription`, while the table itself needs just the name
  // and the share.
  const funds = useFunds(portfolioType);
  return (
    <CardBody>
      <Table
        headerLeftLabel={texts.funds_text}
        headerRightLabel={texts.allocation_text}
        rowStyle={styles.row}
        data={funds.map((fund) => ({
          label: fund.name,
          value: withPercent(fund.share),
          children: (
            <ZUITextView variant="Caption1-Reg" color="B03" style={styles.description}>
              {getEtfDescription(fund)}
            </ZUITextView>
          ),
        }))}
      />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {select_portfolio_popup_tabs.cash_composition_text}
      </ZUITextView>
    </CardBody>
  );
}

/**
 * The description has the larger padding below it, so that it reads as part of the row above and
 * not of the next fund.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { paddingBottom: spacing.s1 },
  description: { paddingBottom: spacing.s3 },
}));
