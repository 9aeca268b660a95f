/*
 * Shows the projected return of a cash portfolio as labelled rows. The rows depend on the
 * portfolio type and the customer's tier, and useCashReturnRows supplies them ready to print, with
 * tags inside the values for the parts that look different.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectUserTier } from '@/store/user/selectors';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { useCashReturnRows } from '@/wealth/information/popup/cards/shared/useCashReturnRows';

import { CardContainer } from './CardContainer';

interface CashReturnsCardProps {
  isThemeDark?: boolean;
  portfolioType: string;
}

/** The projected return at the customer's tier, and how it comes about. */
export function CashReturnsCard({ isThemeDark, portfolioType }: CashReturnsCardProps) {
  const styles = useStyles();
  const texts = useTranslations().select_portfolio_popup_tabs;
  const rows = useCashReturnRows(portfolioType, useAppSelector(selectUserTier));
  // Until there are rows the whole card stays away, heading included.
  if (!rows) return null;

  // The keys must match the tag names in the values, capitals included.
  const tags = {
    asterisk: <SummaryText variant="subtitle2" color="GR02" />,
    SubText: <SummaryText color="B03" />,
  };
  // Each row is one accessible element, so a screen reader reads label and value together. Labels
  // double as keys and must differ.
  return (
    <CardContainer isThemeDark={isThemeDark} style={styles.card}>
      <SummaryText role="heading" variant="subtitle2">
        {texts.learn_more_header}
      </SummaryText>
      {rows.map(({ label, value }) => (
        <View key={label} accessible style={styles.row}>
          <SummaryText color="B03" style={styles.label}>
            {label}
          </SummaryText>
          <SummaryText variant="subtitle3">
            <Interpolate str={value} components={tags} />
          </SummaryText>
        </View>
      ))}
    </CardContainer>
  );
}

/**
 * Only the label shrinks, so a long one wraps beside its value.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s3, padding: spacing.s4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s3 },
  label: { flexShrink: 1 },
}));
