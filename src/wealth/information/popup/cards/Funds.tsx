/*
 * Shows a table of funds in which each row carries its share and, as children, a block of details.
 * The funds come from `useFunds`; `onDismiss` is only passed through, from the popup by way of the
 * details to the document links. How much detail appears depends on the country as well as on the
 * fund.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';
import { TextLink } from '@/wealth/information/popup/shared/TextLink';

import { CardBody } from './CardBody';
import { type Fund, useFunds } from './shared/compositionRows';
import { withPercent } from './shared/ShownRow';
import { fundsTestIds as testIds } from './shared/testIds';

/** The funds of a portfolio with their shares. */
export function Funds({ portfolioType, onDismiss }: PopupCardProps) {
  const styles = useStyles();
  const texts = useTranslations().select_portfolio_new;
  // The shares are plain values here and get their percent sign from `withPercent` when the rows
  // are built.
  const funds = useFunds(portfolioType);
  return (
    <CardBody testID={testIds.CONTAINER}>
      <Table
        headerLeftLabel={texts.funds_text}
        headerRightLabel={texts.allocation_text}
        rowStyle={styles.row}
        data={funds.map((fund) => ({
          label: fund.name,
          value: withPercent(fund.share),
          children: <FundDetails fund={fund} onDismiss={onDismiss} />,
        }))}
      />
    </CardBody>
  );
}

function FundDetails({ fund, onDismiss }: { fund: Fund; onDismiss?: () => void }) {
  const styles = useStyles();
  // Documents and objective are shown for SG only. Elsewhere the details come down to the ISIN, if
  // the fund has one.
  const { isSG } = useProductAndCountry();
  // The default lets the length be tested when a fund has no `docs`. The links are keyed by URL,
  // so a fund must not list the same URL twice.
  const { ISIN, docs = [], objective } = fund;
  return (
    <View style={styles.details}>
      {Boolean(ISIN) && (
        <ZUITextView variant="Caption2-Reg" color="B03">
          {ISIN}
        </ZUITextView>
      )}
      {isSG && docs.length > 0 && (
        <View style={styles.links}>
          {docs.map((doc) => (
            <TextLink key={doc.url} {...doc} onDismiss={onDismiss} />
          ))}
        </View>
      )}
      {isSG && Boolean(objective) && (
        <ZUITextView variant="Caption2-Reg" color="B02">
          {objective}
        </ZUITextView>
      )}
    </View>
  );
}

/**
 * The small padding under the row and the larger one under the details keep a fund's details
 * visibly closer to their own row than to the next fund.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { alignItems: 'flex-start', paddingBottom: spacing.s1 },
  details: { gap: spacing.s2, paddingBottom: spacing.s3 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.s2,
  },
}));
