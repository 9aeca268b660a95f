import { View } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { formatFigure, get2PlaceDecimalNumber, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { withBlank } from '@/localisation/text';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PORTFOLIO_CARD_EVENTS } from '@/services/analytics/portfolioEvents';
import { logger } from '@/services/debugLogger';
import type { Portfolio } from '@/store/portfolio/records';
import { OverviewCardWrapper } from '@/ui/surfaces/OverviewCardWrapper';
import { ReturnChangeComponent } from '@/ui/text/ReturnChangeComponent';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CardHead } from './CardHead';
import { StatusBadge } from './StatusBadge';
import { ValueBlock } from './ValueBlock';

/** A portfolio that everything was taken out of. */
export function PortfolioDormantCard({ item }: { item: Portfolio }) {
  const styles = useStyles();
  const { cross_sell_section: texts, portfolio } = useTranslations();
  const sign = getCurrencySymbol(item.currency);
  const navigateToDetails = () => {
    navigation.navigate(Routes.DormantPortfolio, { portfolioId: item.id });
    const event = PORTFOLIO_CARD_EVENTS.cardClick(item);
    logAnalytics(event);
    logger.log(JSON.stringify(event));
  };
  return (
    <OverviewCardWrapper touchable onPress={navigateToDetails}>
      <CardHead item={item} round />
      <View style={styles.badge}>
        <StatusBadge status={item.status} background="R01" color="R02" />
      </View>
      <View style={styles.figures}>
        <ValueBlock
          caption={texts.closing_value_text}
          value={sign + formatFigure(item.closingValue)}
        />
        <ValueBlock
          align="right"
          caption={portfolio.portfolioReturn}
          value={
            <ReturnChangeComponent
              value={get2PlaceDecimalNumber(item.pnlInception)}
              displayValue={sign + formatFigure(Math.abs(item.pnlInception))}
              textVariant="Sub3-Semi"
            />
          }
        />
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.date}>
        {`${withBlank(texts.dormant_status_text)}${format(item.dormantSince, DATE_FORMAT)}`}
      </ZUITextView>
    </OverviewCardWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  badge: { alignSelf: 'center', marginTop: spacing.s3 },
  figures: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: spacing.s10,
  },
  date: { position: 'absolute', bottom: 64, left: 0, right: 0, textAlign: 'center' },
}));
