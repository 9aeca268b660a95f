import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import type { FeatureKey } from '@/constants/flags';
import { useTranslations } from '@/localisation/context';
import { useMoney } from '@/localisation/useMoney';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PortfolioScreenWrapper } from '@/ui/wrappers/wealth/PortfolioScreenWrapper';

import { OPTION_ICONS } from './icons';
import { ManageFundOptionItem } from './ManageFundOptionItem';
import type { FundsOption, FundsOptionKey } from './options';
import { PlovaDisclaimer } from './PlovaDisclaimer';
import { ReassuringWidget } from './ReassuringWidget';
import { testIds } from './testIds';

interface HubPageProps {
  portfolio?: Portfolio;
  options: readonly FundsOption[];
  onChoose: (key: FundsOptionKey) => void;
  /** Above the options. */
  banner?: ReactNode;
  /** What the hub opens. */
  children?: ReactNode;
}

/** The ways to move money, with the portfolio that they are for. */
export function HubPage({ portfolio, options, onChoose, banner, children }: HubPageProps) {
  const styles = useStyles();
  const { manageFunds, manage_funds_screen: texts } = useTranslations();
  const { isEnabled } = useFeatureToggle();
  const [isDisclaimerShown, setDisclaimerShown] = useState(false);
  const hasYield = options.some(({ value, showPill }) => value === 'withdraw_to_cash' && showPill);
  const has = (feature: string) =>
    portfolio !== undefined && isEnabled(`${portfolio.type}.${feature}` as FeatureKey);
  return (
    <>
      <PortfolioScreenWrapper
        showBackButton
        title={manageFunds.title}
        portfolioId={portfolio && String(portfolio.id)}
        isValidPortfolioId={portfolio !== undefined}
        testID={testIds.MANAGE_FUNDS_HOME_CONTAINER}
      >
        <View style={styles.page}>
          {portfolio && <PortfolioHeader portfolio={portfolio} />}
          {banner}
          <View style={styles.card}>
            {options.map((option, index) => (
              <Fragment key={option.value}>
                {index > 0 && <ZUIDivider style={styles.divider} />}
                <ManageFundOptionItem
                  {...option}
                  icon={OPTION_ICONS[option.value]}
                  onPress={onChoose}
                />
              </Fragment>
            ))}
          </View>
          {hasYield && (
            <ZUITextButton
              size="small"
              style={styles.disclaimer}
              onPress={() => setDisclaimerShown(true)}
            >
              {texts.plova_disclaimer_modal.caption}
            </ZUITextButton>
          )}
          {portfolio && has('showReassuringWidgetInManageFund') && (
            <ReassuringWidget
              portfolioType={portfolio.type}
              isInvestment={has('isInvestmentPortfolio')}
            />
          )}
        </View>
      </PortfolioScreenWrapper>
      <PlovaDisclaimer visible={isDisclaimerShown} onDismiss={() => setDisclaimerShown(false)} />
      {children}
    </>
  );
}

function PortfolioHeader({ portfolio }: { portfolio: Portfolio }) {
  const styles = useStyles();
  const money = useMoney(portfolio.currency);
  const label = useAppSelector((state) => getPortfolioLabel(state, portfolio.id));
  return (
    <View style={styles.header}>
      <PortfolioIcon id={portfolio.id} size={40} />
      <View style={styles.facts}>
        <View style={styles.names}>
          <ZUITextView variant="Sub3-Semi">{portfolio.name}</ZUITextView>
          {label !== portfolio.name && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {label}
            </ZUITextView>
          )}
        </View>
        <ZUITextView variant="Sub3-Semi">{money(portfolio.nav)}</ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  page: {
    gap: spacing.s4,
    marginTop: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s8,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  // Where both don't fit into a line, the value goes below the name.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1 },
  names: { flexGrow: 1, flexShrink: 1 },
  card: {
    ...card,
    overflow: 'hidden',
  },
  divider: { marginHorizontal: spacing.s4 },
  disclaimer: { alignSelf: 'flex-start' },
}));
