/*
 * Closes a section of completed transactions with a final amount, preceded by the exchange rate
 * when several incoming transfers were converted at the same one. For a single transaction the
 * final amount is the converted one; for several it is the section's total.
 */
import { useTranslations } from '@/localisation/context';
import { Divider } from '@/ui/surfaces/Divider';
import { makeStyles } from '@/ui/theme/useTheme';
import {
  TransactionStatusEnum,
  TransactionTypeEnum,
} from '@/wealth/dashboard/transactions/constants';
import { type TransactionSection, writeMoney } from '@/wealth/dashboard/transactions/model';

import { AmountConversionText } from './AmountConversionText';
import { Row } from './Row';

interface SectionFooterProps {
  section: TransactionSection;
  currency: string | undefined;
}

/** Under what is completed: the rate that all of it shares, and what it comes to. */
export function SectionFooter({ section, currency }: SectionFooterProps) {
  const styles = useStyles();
  const strings = useTranslations().transaction_details_screen;
  const { status, type, amount, hasOnlyTransaction, hasDifferentFxRate, conversionInfo } = section;
  // A single transaction without a conversion gets no footer, as there is neither a sum nor a
  // converted amount to add. Several completed transactions get one even without a conversion.
  if (status !== TransactionStatusEnum.COMPLETED || (hasOnlyTransaction && !conversionInfo))
    return null;

  // With one transaction, or with rates that differ, no common rate is shown here. Three incoming
  // transfers at one rate show it once, above the total.
  const sharesRate =
    type === TransactionTypeEnum.TRANSFER_IN && !hasOnlyTransaction && !hasDifferentFxRate;
  // Set only for a single transaction. Several leave it undefined, so the final row falls back to
  // the section's amount in the portfolio's currency even if conversionInfo is present for the
  // rate.
  const only = hasOnlyTransaction ? conversionInfo : undefined;
  return (
    <>
      {sharesRate && conversionInfo && (
        <>
          <Divider />
          <Row
            leftText={strings.fx_rate_text}
            renderRightSection={() => (
              <AmountConversionText {...conversionInfo} showFxRate isBrandRefreshed />
            )}
            style={styles.row}
          />
        </>
      )}
      <Divider />
      <Row
        leftText={strings.final_amount_text}
        leftTextVariant="Sub3-Semi"
        rightText={writeMoney(only?.toCurrency ?? currency, only?.toAmount ?? amount)}
        rightTextVariant="Sub3-Semi"
        rightTextColor="B07"
        style={styles.row}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ row: { paddingVertical: spacing.s4 } }));
