/*
 * Arranges everything around the graph: banners, the selected value, dividend notes, the graph
 * itself as children, tiles and the last update. One useSelectionFigures call turns the graph's
 * selection into texts and flags, which are passed down so that the parts agree on the day. It
 * also owns the two sheets, one to choose the return measure and one with explanations. The latter
 * is filled by the mounted tiles, so a DetailTooltipContextProvider must stand above this
 * component.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { PORTFOLIO_RETURN_OPTIONS, type PortfolioReturnOption } from '@/constants/portfolios';
import { formatFigure, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { updatePortfolioDetails } from '@/store/portfolio/thunks';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsProtectedPortfolio } from '@/utils/portfolios';
import { DetailsModal } from '@/wealth/dashboard/portfolio-details/explanations/DetailsModal';
import type { GraphSelectionValues } from '@/wealth/dashboard/portfolio-details/graph/selectionValues';

import { DividendNotes } from './DividendNotes';
import { FIGURE_EVENTS } from './events';
import { FigureText } from './FigureText';
import { FundsInTransitBanners } from './FundsInTransitBanners';
import { ic_last_timer } from './icons';
import { PerformanceMeasuresPopUp } from './PerformanceMeasuresPopUp';
import { PortfolioReturnSection } from './PortfolioReturnSection';
import { PortfolioStatValue } from './PortfolioStatValue';
import { ProtectionFigures } from './ProtectionFigures';
import { SelectedValue } from './SelectedValue';
import { portfolioGraphDynamicPillTestIds as ids } from './testIds';
import { useInformation } from './useInformation';
import { useFigure, useSelectionFigures } from './useSelectionFigures';

interface PortfolioGraphDynamicPillGridProps {
  portfolio: Portfolio;
  selection: GraphSelectionValues;
  sourceScreen?: string;
  /** The graph. It stands under the value, where no finger on it covers that. */
  children: ReactNode;
}

/** The figures around a portfolio's graph, which follow the day that is selected on it. */
export function PortfolioGraphDynamicPillGrid({
  portfolio,
  selection,
  sourceScreen,
  children,
}: PortfolioGraphDynamicPillGridProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useTranslations().portfolio;
  // The two sets of flags are used differently. Those of the period decide whether a dividend note
  // and its tile exist at all, those of the selection whether the note is visible just now.
  const { figures, flags, periodFlags, keptDividendText } = useSelectionFigures(
    portfolio,
    selection,
  );
  const invested = useFigure(figures, 'investedAmountText');
  const netReturn = useFigure(figures, 'absPortfolioReturn');
  const lastUpdate = useFigure(figures, 'lastUpdateText');
  const { showInformation, informationPopup } = useInformation(portfolio);
  // One state for both sheets means that they can't be open together; undefined means that neither
  // is.
  const [openSheet, setOpenSheet] = useState<'measures' | 'explanations'>();
  // Ordinary state, because the sheet takes plain strings and not shared values. They are empty
  // until the first press.
  const [measures, setMeasures] = useState({ pnlInceptionPercent: '', twrPercent: '' });
  // A portfolio without a stored choice counts as using the simple return.
  const { type, theme, portfolioReturnOption = PORTFOLIO_RETURN_OPTIONS.SIMPLE } = portfolio;
  // Protection may be marked by the type or by the theme, and either is enough. The protection
  // figures also need a buffer in the current selection.
  const isProtected = getIsProtectedPortfolio(type) || getIsProtectedPortfolio(theme);

  const closeSheet = () => setOpenSheet(undefined);
  const explain = () => setOpenSheet('explanations');
  // Copies the period's percentages at the moment of the press. The sheet then shows steady
  // numbers, which do not follow the selection while it is open.
  const openMeasures = () => {
    setMeasures({
      pnlInceptionPercent: formatFigure(selection.periodReturnPercentage.get()),
      twrPercent: formatFigure(selection.periodTimeWeightedReturn.get()),
    });
    setOpenSheet('measures');
  };
  // Nothing is kept here about the new option. The dispatch passes it on, and the sheet's radio
  // rows follow the portfolio that comes in as a prop.
  const handleSelection = (option: PortfolioReturnOption) => {
    closeSheet();
    logAnalytics(FIGURE_EVENTS.RETURNS_BUTTON_CLICK(option));
    dispatch(updatePortfolioDetails(portfolio.id, { portfolioReturnOption: option }, false));
  };

  // The order of the tiles matters beyond layout, since they register their explanations as they
  // mount and the sheet lists them in that order. Net invested and the return without payouts come
  // as children of the section and get no isSelectionActive: they follow the selected day, so they
  // are neither greyed nor disabled while one is selected.
  return (
    <View style={styles.grid} testID={ids.PILL_CONTAINER}>
      <FundsInTransitBanners portfolio={portfolio} />
      <SelectedValue
        figures={figures}
        flags={flags}
        currencySign={getCurrencySymbol(portfolio.currency)}
        onInformationPress={() => showInformation('currentValue')}
        onReturnPress={openMeasures}
      />
      <DividendNotes
        portfolio={portfolio}
        hasPeriodDividend={periodFlags.hasDividend}
        hasDividend={flags.hasDividend}
        amount={keptDividendText}
      />
      {children}
      {isProtected && flags.hasBuffer && (
        <ProtectionFigures portfolio={portfolio} figures={figures} flags={flags} />
      )}
      <PortfolioReturnSection
        portfolio={portfolio}
        isSelectionActive={flags.isPointSelected}
        onExplain={explain}
        sourceScreen={sourceScreen}
      >
        <PortfolioStatValue
          field="net_invested"
          title={texts.netInvested}
          value={invested}
          onPress={explain}
          testID={ids.INVESTED}
        />
        {periodFlags.hasDividend && (
          <PortfolioStatValue
            field="return_without_payouts"
            title={texts.returnWithoutPayouts}
            value={netReturn}
            onPress={explain}
          />
        )}
      </PortfolioReturnSection>
      <View style={styles.lastUpdate}>
        {!flags.isPointSelected && <ZUIIcon source={ic_last_timer} size={14} color="B04" />}
        <FigureText text={lastUpdate} color="B03" testID={ids.LAST_UPDATE_TEXT} />
      </View>
      <ZUIDivider />
      {informationPopup}
      <PerformanceMeasuresPopUp
        {...measures}
        visible={openSheet === 'measures'}
        portfolioReturnOption={portfolioReturnOption}
        onSelection={handleSelection}
        onDismiss={closeSheet}
      />
      <DetailsModal isVisible={openSheet === 'explanations'} onDismiss={closeSheet} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  grid: { gap: spacing.s3 },
  lastUpdate: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
