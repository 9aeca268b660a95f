/*
 * Builds the frame around a portfolio card and controls the way to its funding. One `sheet` state
 * stands for the menu, the SRS popup or the rate confirmation, so no two of them are visible
 * together. The footer and the menu share `addFunds`, which either opens a sheet first or calls
 * the parent's `onAddFunds` at once. Without `onAddFunds` the card has no kebab button, menu,
 * sheets or child editing, but it can still be opened.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { GuaranteedPortfolioFundingVariant } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { RateConfirmPopup } from '@/shared/common-wallet/RateConfirmPopup';
import { FundSource } from '@/store/portfolio/constants';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import { CardHeader } from './CardHeader';
import type { PortfolioCardProps } from './cardProps';
import { ic_kebab_menu } from './icons';
import { PortfolioCardKidsSection } from './kids/PortfolioCardKidsSection';
import { useChildTagging } from './kids/useChildTagging';
import { MenuCoachMark } from './menu/MenuCoachMark';
import { PortfolioCardMenu } from './menu/PortfolioCardMenu';
import { PortfolioCardBackground } from './PortfolioCardBackground';
import { PortfolioCodeRow } from './PortfolioCode';
import { SRSDepositPopup } from './SRSDepositPopup';

/**
 * Props that `CardFrame` doesn't take by name are gathered in `menuActions` and spread onto the
 * menu, so a prop added to `PortfolioCardProps` reaches the menu too unless it is destructured.
 */
interface CardFrameProps extends PortfolioCardProps {
  /** Under the header, and part of what is pressed to open the portfolio. */
  children?: ReactNode;
  /** What has buttons of its own. It is given the way to add funds, where the card has one. */
  renderFooter?: (addFunds: (() => void) | undefined) => ReactNode;
  /**
   * `tab` puts the child section above the card's surface, `inside` puts it on the card below the
   * footer.
   */
  kidsFrame?: 'inside' | 'tab';
}

/** What all cards share: surface, header, child, code, the menu and the sheets that come before funding. */
export function CardFrame({
  portfolio,
  onPress,
  onAddFunds,
  isTooltipVisible = false,
  handleHideTooltip,
  shouldShowCoachMark = false,
  children,
  renderFooter,
  kidsFrame = 'tab',
  ref,
  ...menuActions
}: CardFrameProps) {
  const styles = useStyles();
  const texts = useTranslations().grouped_portfolio_details_screen;
  const { navigateToTagScreen } = useChildTagging(portfolio);
  const [sheet, setSheet] = useState<'menu' | 'srs' | 'rate'>();
  const close = () => setSheet(undefined);
  const { id, type, status, name, childData, isClickable } = portfolio;
  const isGuaranteed = getIsGuaranteedPortfolio(type);
  const isSRS = portfolio.fundSource === FundSource.SRS;

  // Guaranteed is tested before SRS: a guaranteed portfolio funded from SRS gets the rate
  // confirmation, not the SRS popup. Any other portfolio goes straight to the parent.
  const addFunds = () => {
    if (isGuaranteed) setSheet('rate');
    else if (isSRS) setSheet('srs');
    else onAddFunds?.(portfolio);
  };
  const onMenuPress = () => {
    logAnalytics(EVENTS.managePortfolioMenuClick(type, status, id));
    setSheet('menu');
    // Opening the menu also puts away the coach mark's tooltip, where the parent has given a way
    // to do so.
    handleHideTooltip?.();
  };
  const logCopy = () => logAnalytics(EVENTS.PORTFOLIO_CARD_COPY_CLICK(type, status, id));
  // Undefined without a handler or when the portfolio isn't clickable. The card's press and the
  // menu's view action share it, so they are available or missing together. A card that isn't
  // clickable shows its portfolio code on the surface instead.
  const open = onPress && isClickable ? () => onPress(portfolio) : undefined;

  // Hands over `addFunds` and not `onAddFunds`, or a footer button would skip the sheets. A footer
  // that receives undefined knows that this card can't be funded.
  const footer = renderFooter?.(onAddFunds && addFunds);
  // Empty without child data. Editing depends on `onAddFunds` as well, so a card that can't be
  // funded shows the child without a way to change it.
  const child = childData && (
    <PortfolioCardKidsSection
      childData={childData}
      frame={kidsFrame}
      onEdit={onAddFunds && navigateToTagScreen}
    />
  );
  // The ref sits on the outermost view, so measuring it covers a child tab above the card too. The
  // kebab button comes after the ripple and therefore lies over it and takes its own presses.
  return (
    <View ref={ref}>
      {kidsFrame === 'tab' && child}
      <View style={styles.card}>
        <PortfolioCardBackground />
        {/* The buttons stand beside this one: a screen reader can't reach one inside another. */}
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          scaleOnPress={false}
          style={styles.main}
          testID={ids.CARD}
          onPress={open}
        >
          <CardHeader portfolio={portfolio} />
          {children}
        </AnimatedRipple>
        {onAddFunds && (
          <ZUIIconButton
            icon={ic_kebab_menu}
            size={16}
            iconColor="B03"
            aria-label={interpolate(texts.open_menu_label, { name })}
            style={styles.kebab}
            testID={ids.KEBAB_MENU_ICON}
            onPress={onMenuPress}
          />
        )}
        {footer && <View style={styles.block}>{footer}</View>}
        {kidsFrame === 'inside' && child && <View style={styles.block}>{child}</View>}
        {!isClickable && (
          <View style={styles.block}>
            <ZUIDivider color="B05" />
            <PortfolioCodeRow
              textLabel={texts.portfolio_code_text}
              value={portfolio.referenceCode}
              onCopy={logCopy}
            />
          </View>
        )}
        {shouldShowCoachMark && (
          <MenuCoachMark
            isTooltipVisible={isTooltipVisible}
            handleHideTooltip={handleHideTooltip}
          />
        )}
      </View>
      {onAddFunds && (
        <>
          <PortfolioCardMenu
            {...menuActions}
            portfolio={portfolio}
            isVisible={sheet === 'menu'}
            onAddFunds={addFunds}
            onView={open}
            onCopy={logCopy}
            onClose={close}
          />
          {isSRS && (
            <SRSDepositPopup
              isVisible={sheet === 'srs'}
              onDismiss={close}
              onProceed={() => {
                // Closes the popup first, so that it isn't left open over what the parent shows
                // next. The parent's `onAddFunds` is called directly, because `addFunds` would
                // only open this popup again.
                close();
                onAddFunds(portfolio);
              }}
            />
          )}
          {isGuaranteed && (
            <RateConfirmPopup
              isVisible={sheet === 'rate'}
              portfolio={portfolio}
              variant={GuaranteedPortfolioFundingVariant.PORTFOLIO_FUND}
              onAddFunds={onAddFunds}
              onClose={close}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * `kebab` is laid over the card's corner at the same `s4` distance as the padding of `main`, which
 * lines it up with the header's edge. `block` has no top padding: the space above it comes from
 * the bottom padding of `main` or of the block before it.
 */
const useStyles = makeStyles(({ card, radius, spacing }) => ({
  card: {
    ...card,
  },
  main: { gap: spacing.s4, padding: spacing.s4, borderRadius: radius.m },
  kebab: { position: 'absolute', top: spacing.s4, right: spacing.s4 },
  block: { gap: spacing.s3, paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
}));
