import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { withBlank } from '@/localisation/text';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { PortfolioValue } from '@/wealth/dashboard/shared/PortfolioValue';

import { ic_history } from './icons';

/** What was taken out of a portfolio last, and when. */
export function DormantFigures({ portfolio }: { portfolio: Portfolio }) {
  const styles = useStyles();
  const texts = useTranslations().cross_sell_section;
  const { closingValue, currency, dormantSince } = portfolio;
  return (
    <View style={styles.figures}>
      <PortfolioValue
        caption={texts.closing_value_text}
        amount={closingValue}
        currency={currency}
        showInSameColor
        labelTestID={ids.CLOSING_VALUE_CAPTION}
        amountTestID={ids.CLOSING_VALUE_AMOUNT}
      />
      {dormantSince && (
        <View style={styles.since}>
          <ZUIIcon source={ic_history} size={14} color="B03" />
          <ZUITextView variant="Caption1-Reg" color="B03" testID={ids.DORMANT_SINCE_DATE}>
            {`${withBlank(texts.dormant_status_text)}${format(dormantSince, DATE_FORMAT)}`}
          </ZUITextView>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  figures: { gap: spacing.s3 },
  since: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
