import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { TransferTypeEnum } from '@/constants/transfers';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { currencySign, formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { StatusPill } from './StatusPill';
import { testIds } from './testIds';
import { describeType, type TransferHistoryEntry } from './transferKinds';

/** One movement of the brokerage's cash. A dividend also says what was withheld from it. */
export function TransferCard(entry: TransferHistoryEntry) {
  const styles = useStyles();
  const split = useSplit();
  const texts = useTranslations().brand_refresh.transaction_history_screen;
  const { type, value, dividend, tax, frankingPercentage } = entry;
  const { name, sign } = describeType(type);
  const money = (amount: number) =>
    currencySign[entry.currency as Currency] + formatFigure(Math.abs(amount));

  const details = [
    { id: testIds.DIVIDED, label: texts.gross_dividend_text, text: money(dividend) },
    { id: testIds.TAX, label: texts.tax_text, text: money(tax ?? 0) },
    ...(typeof frankingPercentage === 'number'
      ? [
          {
            id: testIds.FRANKING_PERCENTAGE,
            label: texts.franking_text,
            text: `${frankingPercentage}%`,
          },
        ]
      : []),
  ];

  return (
    <View testID={testIds.TRANSFER_CARD} style={styles.card}>
      <View style={split.row}>
        <View style={[split.start, styles.name]}>
          <ZUITextView variant="Sub3-Semi" testID={testIds.TRANSACTION_TYPE}>
            {entry.securityName
              ? interpolate(texts.dividend_from_text, { name: entry.securityName })
              : texts[name]}
          </ZUITextView>
          {entry.isInstant && (
            <ZelBadge
              icon={LightningFilled}
              text={texts.instant_text}
              testID={testIds.INSTANT_BADGE}
            />
          )}
        </View>
        <ZUITextView variant="Sub3-Semi" testID={testIds.AMOUNT}>
          {sign + money(value)}
        </ZUITextView>
      </View>
      <View style={styles.row}>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.DATE}>
          {getDate(entry.date)}
        </ZUITextView>
        <StatusPill status={entry.status} />
      </View>
      {type === TransferTypeEnum.CASH_DIVIDEND && (
        <View testID={testIds.INFO_TEXT} style={styles.details}>
          {details.map(({ id, label, text }) => (
            <View key={id} style={styles.row}>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {label}
              </ZUITextView>
              <ZUITextView variant="Caption1-Reg" testID={id}>
                {text}
              </ZUITextView>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s1,
    marginBottom: spacing.s2,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: spacing.s3,
  },
  name: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s2,
  },
  details: {
    gap: spacing.s1,
    marginTop: spacing.s2,
    paddingTop: spacing.s2,
    borderTopWidth: 1,
    borderColor: colors.B06,
  },
}));
