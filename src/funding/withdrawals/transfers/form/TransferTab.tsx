import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { RecieveFundsText } from '@/funding/withdrawals/shared/RecieveFundsText';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { AmountNotes } from '@/shared/funding/AmountNotes';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Announced } from '@/ui/feedback/Announced';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { AmountInput } from './AmountInput';
import { SubmitButton } from './SubmitButton';
import { checkValues, validationSchema } from './validationSchema';

interface TransferTabProps {
  scene: BrandSceneProps;
  isPartial: boolean;
  /** Says so where the money waits for the end of the portfolio's term. */
  lockedText?: string;
  /** With separators. */
  amount: string;
  currency: string;
  /** Of the portfolio that gets it, once it is known. */
  targetCurrency?: string;
  /** All that there is, with separators. */
  available: string;
  limit: number;
  isTradeTransfer: boolean;
  hasTransferPortfolio: boolean;
  showLoader: boolean;
  onChangeAmount: (amount: string) => void;
  onReview: () => void;
  /** The fields above the amount. */
  children: ReactNode;
}

/** One of the two ways to move money: a part that is typed, or all of it. */
export function TransferTab({
  scene,
  isPartial,
  lockedText,
  amount,
  currency,
  targetCurrency,
  available,
  limit,
  isTradeTransfer,
  hasTransferPortfolio,
  showLoader,
  onChangeAmount,
  onReview,
  children,
}: TransferTabProps) {
  const styles = useStyles();
  const { errors, internal_transfer_screen } = useTranslations();
  const { isHK } = useProductAndCountry();
  const { ref } = useTabScene(scene);
  const [isTouched, setTouched] = useState(false);
  const [apiError, setApiError] = useState('');
  const { isValid, message, isUnfinished } = checkValues(
    validationSchema(errors, limit, isPartial),
    { currency, amount },
  );
  return (
    <View style={styles.page}>
      <KeyboardHandledScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: scene.paddingTop + GAP }]}
        onScroll={({ nativeEvent }) =>
          scene.updateOffsetY(nativeEvent.contentOffset.y, scene.route.key)
        }
      >
        {(lockedText || isHK) && (
          <RecieveFundsText
            iconColor="B01"
            text={lockedText ?? internal_transfer_screen.transfer_fund_form.fund_transfer_warning}
          />
        )}
        {children}
        <AmountInput
          amount={amount}
          currency={currency}
          editable={isPartial}
          limit={limit}
          error={isTouched || !isUnfinished ? message : undefined}
          isTradeTransfer={isTradeTransfer}
          onChangeAmount={onChangeAmount}
          onBlur={() => setTouched(true)}
        />
        <AmountNotes
          isLockedIn={lockedText !== undefined}
          available={getCurrencySymbol(currency) + available}
          from={currency}
          to={targetCurrency}
          amount={amount}
        />
        {Boolean(apiError) && !hasTransferPortfolio && (
          <Announced>
            <ZUITextView variant="Caption1-Reg" color="R02">
              {apiError}
            </ZUITextView>
          </Announced>
        )}
      </KeyboardHandledScrollView>
      <ActionBar>
        <SubmitButton
          isValid={isValid}
          hasTransferPortfolio={hasTransferPortfolio}
          isTradeTransfer={isTradeTransfer}
          showLoader={showLoader}
          setApiError={setApiError}
          setConfirmPopup={onReview}
        />
      </ActionBar>
    </View>
  );
}

const GAP = 16;

const useStyles = makeStyles(({ spacing }) => ({
  // Else the bar's shadow falls on the tab beside it.
  page: { flex: 1, overflow: 'hidden' },
  content: { gap: spacing.s5, padding: spacing.s4, paddingBottom: spacing.s8 },
}));
