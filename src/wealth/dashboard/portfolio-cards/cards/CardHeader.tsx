import { View } from 'react-native';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import type { FeatureKey } from '@/constants/flags';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { SRSTag } from '@/shared/portfolios/SRSTag';
import { useAppSelector } from '@/store/hooks';
import { FundSource, PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

/** Which portfolio a card is about. It leaves room at its end for the button of the menu. */
export function CardHeader({ portfolio }: { portfolio: Portfolio }) {
  const styles = useStyles();
  const texts = useTranslations().grouped_portfolio_details_screen;
  const { isEnabled } = useFeatureToggle();
  const { id, type, name, varChosen, fundSource, guaranteedPortfolioDetails } = portfolio;
  const label = useAppSelector((state) => getPortfolioLabel(state, id, true));
  const labelValue = isEnabled(`${type}.showDownsideRisk` as FeatureKey)
    ? interpolate(texts.downside_risk_text, { risk: varChosen })
    : portfolio.status !== PortfolioStatusEnum.DORMANT &&
      guaranteedPortfolioDetails?.portfolioLabel;
  return (
    <View style={styles.header}>
      <View testID={ids.PORTFOLIO_ICON}>
        <PortfolioIcon id={id} size={20} round />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <ZUITextView
            variant="Sub3-Semi"
            numberOfLines={2}
            style={styles.name}
            testID={ids.PORTFOLIO_NAME}
          >
            {name}
          </ZUITextView>
          {fundSource === FundSource.SRS && <SRSTag />}
        </View>
        <View style={styles.labels}>
          {label !== name && (
            <ZUITextView variant="Caption1-Reg" color="B03" testID={ids.PORTFOLIO_LABEL}>
              {label}
            </ZUITextView>
          )}
          {Boolean(labelValue) && (
            <ZUITextView variant="Caption1-Semi" color="B03" testID={ids.PORTFOLIO_LABEL_VALUE}>
              {labelValue}
            </ZUITextView>
          )}
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s2,
    paddingRight: spacing.s8,
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flexShrink: 1, letterSpacing: 0.15 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s2 },
}));
