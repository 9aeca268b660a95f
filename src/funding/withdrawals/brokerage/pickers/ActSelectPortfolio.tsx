/*
 * Lets the customer pick the portfolio that receives a transfer, with an extra step for guaranteed
 * ones. An ordinary portfolio closes the sheet and is reported at once. A guaranteed one is held
 * by its ID while a popup shows its rate, and is reported only when the popup's onAddFunds fires.
 * The parent owns the sheet's visibility; the popup's visibility and the held ID live here. The
 * list comes from the transferable portfolios, but the popup needs the full record, which is
 * looked up in the store by the held ID.
 */
import { Fragment, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { getPortfolioLabels } from '@/app/init/store/selectors';
import { GuaranteedPortfolioFundingVariant } from '@/constants/portfolios';
import { ProductPageType } from '@/constants/products';
import type { DestinationPortfolio } from '@/funding/withdrawals/brokerage/params';
import { useActTranslations } from '@/localisation/context';
import { RateConfirmPopup } from '@/shared/common-wallet/RateConfirmPopup';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { selectWealthTransferablePortfolios } from '@/store/trade-user/selectors';
import type { TransferablePortfolio } from '@/store/trade-user/slice';
import { loadPortfolios } from '@/store/user/accountThunks';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

/** Milliseconds: the popup keeps its content while it leaves, and the list comes back after it has left. */
const CLOSING_TIME = 100;
const REOPENING_TIME = 500;

interface ActSelectPortfolioProps {
  /** The portfolio that is chosen now. */
  value: DestinationPortfolio | undefined;
  /**
   * Concerns the list only; the rate popup opens and closes by its own state.
   */
  visibility: boolean;
  onDismiss: () => void;
  selectPortfolio: (portfolio: DestinationPortfolio) => void;
  /**
   * Asks the parent to make the list visible again, after the customer has turned back from the
   * rate popup.
   */
  onRequestShow: () => void;
}

/** The choice of the portfolio that receives a transfer. A guaranteed one counts once its rate is confirmed. */
export function ActSelectPortfolio({
  value,
  visibility,
  onDismiss,
  selectPortfolio,
  onRequestShow,
}: ActSelectPortfolioProps) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().fund_withdrawal_screen.select_portfolio_modal;
  const portfolios = useAppSelector(selectWealthTransferablePortfolios) ?? [];
  const labels = useAppSelector(getPortfolioLabels);
  const after = useDelay();
  // Kept apart from isRateShown so that the popup can be hidden while its portfolio is still there
  // to draw.
  const [heldId, setHeldId] = useState<number>();
  const [isRateShown, setRateShown] = useState(false);
  const held = useAppSelector((state) => getPortfolio(state, heldId));

  // Brings today's rates.
  useEffect(() => {
    // Runs on mount, not on opening, so the records may already be there when a guaranteed
    // portfolio is pressed.
    dispatch(loadPortfolios({}, ProductPageType.CASH_MANAGEMENT));
  }, [dispatch]);

  const choose = (portfolio: TransferablePortfolio) => {
    const { portfolioId, type } = portfolio;
    // An entry without an ID cannot be held or looked up, so pressing it does nothing and the list
    // stays open.
    if (!portfolioId) return;
    if (getIsGuaranteedPortfolio(type)) {
      // Nothing is reported yet and onDismiss is not called: the list remains visible as far as
      // the parent knows until the popup is answered.
      after(0, () => {
        setHeldId(portfolioId);
        setRateShown(true);
      });
      return;
    }
    // Same order as in the popup's handlers: close first, then report.
    onDismiss();
    selectPortfolio(portfolio);
  };
  // Each way out of the popup needs this, because the list was not dismissed when the popup
  // opened.
  const closeBoth = () => {
    setRateShown(false);
    onDismiss();
  };

  return (
    <>
      <ZUIBottomSheetModal
        propagateSwipe
        isVisible={visibility}
        title={texts.transfer_to_text}
        onDismiss={onDismiss}
      >
        <ScrollView style={{ maxHeight: 300 }}>
          <RadioGroup aria-label={texts.transfer_to_text}>
            {portfolios.map((portfolio, index) => (
              <Fragment key={portfolio.portfolioId}>
                {index > 0 && <ZUIDivider />}
                <RadioRow
                  title={portfolio.name}
                  caption={labels[portfolio.theme || portfolio.type]}
                  isSelected={portfolio.portfolioId === value?.portfolioId}
                  onPress={() => choose(portfolio)}
                />
              </Fragment>
            ))}
          </RadioGroup>
        </ScrollView>
      </ZUIBottomSheetModal>
      <RateConfirmPopup
        isVisible={isRateShown}
        portfolio={held ?? null}
        variant={GuaranteedPortfolioFundingVariant.INTERNAL_TRANSFER}
        onAddFunds={({ id, name, type, theme }) => {
          closeBoth();
          // The popup hands over a portfolio record, which has an id but is not a list entry.
          // Setting portfolioId to the same value lets the list mark the row as selected next
          // time, and a null theme becomes undefined to fit the destination type.
          selectPortfolio({ id, portfolioId: id, name, type, theme: theme ?? undefined });
        }}
        onClose={() => {
          closeBoth();
          // Clearing the ID at once would turn the portfolio into null while the popup is still on
          // its way out.
          after(CLOSING_TIME, () => setHeldId(undefined));
        }}
        onSelectAnotherPortfolio={() => {
          closeBoth();
          setHeldId(undefined);
          // The list was dismissed just before, so it is asked for again only after the 500
          // milliseconds have passed. The held ID is already cleared by then, and the next
          // guaranteed choice sets a new one.
          after(REOPENING_TIME, onRequestShow);
        }}
      />
    </>
  );
}
