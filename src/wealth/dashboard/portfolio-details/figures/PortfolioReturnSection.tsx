/*
 * Builds the tiles that describe the whole portfolio and puts them behind the selected day's tiles
 * given as children. The switches of the portfolio's type and its own dividend data decide which
 * tiles appear. While a day is selected, the tiles made here are greyed and can't be pressed,
 * because their figures don't belong to that day. The projected value follows below when its
 * switch is on.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { FeatureKey, PortfolioSwitches } from '@/constants/flags';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import type { Portfolio } from '@/store/portfolio/records';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { getChangeType } from '@/wealth/dashboard/shared/getChangeType';

import { CHANGE_LOOKS } from './changeLooks';
import { withoutMinus, writeAmount, writePercentage } from './figureTexts';
import { PortfolioStatValue } from './PortfolioStatValue';
import { ProjectedValue } from './ProjectedValue';

const testIDs = addPackage({ RETURN_TEXT: 'return_text' });

interface PortfolioReturnSectionProps {
  portfolio: Portfolio;
  isSelectionActive: boolean;
  onExplain: () => void;
  sourceScreen?: string;
  /** Tiles of the selected day, which come first. */
  children?: ReactNode;
}

/** The figures of the portfolio as a whole, whatever period the graph shows. */
export function PortfolioReturnSection({
  portfolio,
  isSelectionActive,
  onExplain,
  sourceScreen,
  children,
}: PortfolioReturnSectionProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio;
  const { isEnabled } = useFeatureToggle();
  // Switches are kept per portfolio type, so the key is the type, a dot and the name.
  const has = (name: keyof PortfolioSwitches) =>
    isEnabled(`${portfolio.type}.${name}` as FeatureKey);
  const { twrPercent, totalDividend, dividendPayout, dividendOption } = portfolio;
  const sign = getCurrencySymbol(portfolio.currency);
  // The look supplies arrow, colour and spoken sign from the direction of the return. That is why
  // the percentage is written without its minus: for a negative return the arrow says it.
  const look = CHANGE_LOOKS[getChangeType(twrPercent)];
  // Paying out needs both the customer's option and a type that supports it.
  const paysOut = dividendOption === 'PAYOUT' && has('supportsDividendPayout');
  // Shared by the tiles made here, so that they grey out together and open the same sheet.
  const cell = { isSelectionActive, onPress: onExplain };

  // The dividend tiles treat zero differently. A received total of 0 hides its tile, but a
  // portfolio that pays out shows 0 before the first payment. A paid total of, say, 120 keeps its
  // tile even after the option is changed.
  return (
    <View style={styles.section}>
      <View style={styles.tiles}>
        {children}
        {has('isInvestmentPortfolio') && (
          <PortfolioStatValue
            {...cell}
            field="time_weighted_return"
            title={texts.timeWeightedReturn}
            value={withoutMinus(writePercentage(twrPercent))}
            icon={look.icon}
            iconLabel={look.sign}
            color={look.color}
            testID={testIDs.RETURN_TEXT}
          />
        )}
        {has('isInvestmentPortfolio') && Boolean(totalDividend) && (
          <PortfolioStatValue
            {...cell}
            field="total_dividends_recieved"
            title={texts.totalDividendsReceived}
            value={writeAmount(totalDividend, sign)}
          />
        )}
        {(Boolean(dividendPayout?.total) || paysOut) && (
          <PortfolioStatValue
            {...cell}
            field="total_dividends_paid"
            title={texts.dividendsPaidOut}
            value={writeAmount(dividendPayout?.total ?? 0, sign)}
          />
        )}
      </View>
      {has('showProjectedAmount') && (
        <ProjectedValue portfolio={portfolio} sourceScreen={sourceScreen} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s2 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
}));
