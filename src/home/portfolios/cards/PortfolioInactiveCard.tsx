import { View } from 'react-native';

import { navigateToScreen } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES } from '@/constants/countries';
import type { FeatureKey } from '@/constants/flags';
import { AddFundTransferType } from '@/constants/money';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as trash from '@/forms-charts/icons/phosphor/trash';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PORTFOLIO_CARD_EVENTS } from '@/services/analytics/portfolioEvents';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import { DocumentsButton } from '@/shared/onboarding/DocumentsButton';
import { canLockIn, LockInButton } from '@/shared/portfolios/LockInButton';
import { useAppDispatch } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { OverviewCardWrapper } from '@/ui/surfaces/OverviewCardWrapper';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { useDeletePortfolio } from '@/wealth/dashboard/portfolio-cards/deletion/useDeletePortfolio';

import { CardHead } from './CardHead';
import { StatusBadge } from './StatusBadge';
import { ValueBlock } from './ValueBlock';

const PortfolioInactiveCardTestIDs = addPackage({
  ADD_FUNDS_TEXT: 'add_funds_text',
  CONFIRM_DEPOSIT_TEXT: 'confirm_deposit_text',
  LAST_UPDATE_TEXT: 'last_update_text',
});

const Trash = createIcon(trash.regular, phosphor);

interface PortfolioInactiveCardProps {
  item: Portfolio;
  /** In place of the way to pay that the card knows itself. */
  onAddFunds?: (portfolio: Portfolio) => void;
}

/** A portfolio that waits for its first deposit. */
export function PortfolioInactiveCard({ item, onAddFunds }: PortfolioInactiveCardProps) {
  const styles = useStyles();
  const { portfolios_tab: texts, home_screeen, general } = useTranslations();
  const { openConfirmModal, popups } = useDeletePortfolio(item);
  const { lockInCtaInfo, lockInDisabledMessage } = item.guaranteedPortfolioDetails ?? {};
  return (
    <>
      <OverviewCardWrapper>
        <CardHead item={item} />
        <ZUIIconButton
          icon={Trash}
          size={20}
          iconColor="B03"
          aria-label={general.delete_cta}
          style={styles.trash}
          onPress={openConfirmModal}
        />
        <View style={styles.badge}>
          <StatusBadge status={item.status} background="G03" color="G04" />
        </View>
        <FeatureToggle
          feature={`${item.type}.isInvestmentPortfolio` as FeatureKey}
          render={() => (
            <ValueBlock
              align="centre"
              caption={texts.selected_risk_text}
              value={`${item.varChosen}%`}
              style={styles.risk}
            />
          )}
        />
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.message}>
          {lockInCtaInfo?.description ??
            lockInDisabledMessage ??
            (item.depositConfirmed ? texts.deposit_received_text : texts.waiting_for_funds_text)}
        </ZUITextView>
        <Actions item={item} addFundsText={home_screeen.add_funds_cta} onAddFunds={onAddFunds} />
        {item.isTransferInProgress && (
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.notice}>
            {item.lastUpdateMessage}
          </ZUITextView>
        )}
        {item.fundsInTransit?.some(({ waitsForDocuments }) => waitsForDocuments) && (
          <DocumentsButton />
        )}
      </OverviewCardWrapper>
      {popups}
    </>
  );
}

interface ActionsProps extends PortfolioInactiveCardProps {
  addFundsText: string;
}

function Actions({ item, addFundsText, onAddFunds }: ActionsProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const texts = useTranslations().portfolios_tab;
  const { isSG } = useProductAndCountry();
  const { id, currency } = item;

  const navigateToAddFunds = () => {
    navigate(Routes.ADD_FUNDS, {
      portfolioId: id,
      sourceScreen: Routes.TAB_PORTFOLIOS,
      previousScreen: Routes.TAB_HOME,
    });
    logAnalytics(PORTFOLIO_CARD_EVENTS.addFundsClick(item));
  };
  const navigateToConfirmDeposit = () => {
    navigate(Routes.DASHBOARD_CONFIRM_DEPOSIT, {
      portfolioId: id,
      currency,
      paymentMethod: AddFundTransferType.PAYNOW,
      sourceScreen: 'Portfolios',
    });
    logAnalytics(PORTFOLIO_CARD_EVENTS.confirmDepositClick(item));
  };
  const navigateToDetails = () => {
    navigateToScreen({
      screen: Routes.ACTIVE_PORTFOLIO,
      params: { portfolioId: id, sourceScreen: Routes.TAB_PORTFOLIOS },
      screenDataFetch: () => dispatch(fetchPortfolioDetails(id)),
    });
    logAnalytics(PORTFOLIO_CARD_EVENTS.cardClick(item));
  };

  // PayNow takes Singapore dollars only, and the retirement scheme nothing from there.
  const isByPayNow = isSG && currency === CURRENCIES.SGD && item.fundSource !== FundSource.SRS;
  const canConfirm = isByPayNow && !item.depositConfirmed && !item.nav;
  return (
    <View style={styles.actions}>
      {canLockIn(item) && <LockInButton uppercase portfolio={item} />}
      <ZUIButton
        uppercase
        variant={canLockIn(item) ? 'outlined' : undefined}
        testID={PortfolioInactiveCardTestIDs.ADD_FUNDS_TEXT}
        onPress={() => (onAddFunds ? onAddFunds(item) : navigateToAddFunds())}
      >
        {addFundsText}
      </ZUIButton>
      {canConfirm && (
        <ZUIButton
          uppercase
          variant="outlined"
          testID={PortfolioInactiveCardTestIDs.CONFIRM_DEPOSIT_TEXT}
          onPress={navigateToConfirmDeposit}
        >
          {texts.confirm_deposit_cta}
        </ZUIButton>
      )}
      {item.isClickable ? (
        <ZUIButton uppercase variant="outlined" onPress={navigateToDetails}>
          {texts.view_portfolio_cta}
        </ZUIButton>
      ) : (
        !item.isTransferInProgress &&
        !canLockIn(item) && (
          <ZUITextView
            variant="Caption2-Reg"
            color="B03"
            testID={PortfolioInactiveCardTestIDs.LAST_UPDATE_TEXT}
            style={styles.message}
          >
            {item.lastUpdateMessage}
          </ZUITextView>
        )
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  trash: { position: 'absolute', top: spacing.s4, right: spacing.s4 },
  badge: { alignSelf: 'center', marginTop: spacing.s3 },
  risk: { alignSelf: 'center', marginTop: spacing.s8, marginBottom: spacing.s4 },
  message: { alignSelf: 'center', textAlign: 'center' },
  notice: {
    position: 'absolute',
    bottom: 56,
    left: spacing.s4,
    right: spacing.s4,
    textAlign: 'center',
    pointerEvents: 'none',
  },
  actions: {
    position: 'absolute',
    left: spacing.s4,
    right: spacing.s4,
    top: '64%',
    gap: spacing.s3,
  },
}));
