import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { formatFigure, getCommaRemovedNumber, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ConversionText } from '@/shared/funding/AmountNotes';
import { ActionBar } from '@/ui/bars/ActionBar';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { reviewTestIDs as testIds } from './testIds';

interface WealthTransferReviewModalProps {
  isVisible: boolean;
  /** With separators. */
  amount: string;
  currency: string;
  /** Of the portfolio that gets it. */
  targetCurrency?: string;
  from: string;
  to: string;
  /** What kind of portfolio each of them is; the brokerage account has none. */
  portfolioType?: string;
  toPortfolioType?: string;
  showLoader: boolean;
  onCancel: () => void;
  onConfirm: () => void;
  /** What else it leads to. Above the portfolios, it speaks of the one that pays. */
  children: ReactNode;
}

/** Shows on a page of its own what is about to move. */
export function WealthTransferReviewModal({
  isVisible,
  amount,
  currency,
  targetCurrency,
  from,
  to,
  portfolioType,
  toPortfolioType,
  showLoader,
  onCancel,
  onConfirm,
  children,
}: WealthTransferReviewModalProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useTranslations().internal_transfer_screen.transfer_fund_form;
  const ends = [
    {
      label: texts.from_text,
      name: from,
      nameId: testIds.FROM_PORTFOLIO_NAME,
      type: portfolioType,
      typeId: testIds.FROM_PORTFOLIO_TYPE,
    },
    {
      label: texts.transfer_to_text,
      name: to,
      nameId: testIds.TO_PORTFOLIO_NAME,
      type: toPortfolioType,
      typeId: testIds.TO_PORTFOLIO_TYPE,
    },
  ];
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={texts.review_caption}
      statusBarColor={colors.G01}
      onHardwareBackPress={showLoader ? () => {} : onCancel}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ZUITextView role="heading" variant="Body2-Reg" color="B03">
          {texts.review_caption}
        </ZUITextView>
        {/* All of a portfolio may have left already with the first of two requests. */}
        {Number(getCommaRemovedNumber(amount)) > 0 && (
          <ZUITextView variant="Price1-Reg" testID={testIds.CURRENCY_VALUE} style={styles.amount}>
            {getCurrencySymbol(currency) + formatFigure(getCommaRemovedNumber(amount))}
          </ZUITextView>
        )}
        <ConversionText from={currency} to={targetCurrency} amount={amount} />
        {children}
        <View style={styles.card}>
          {ends.map(({ label, name, nameId, type, typeId }, index) => (
            <View key={label} style={[styles.row, index > 0 && styles.divided]}>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {label}
              </ZUITextView>
              <ZUITextView variant="Sub3-Semi" testID={nameId}>
                {name}
              </ZUITextView>
              {Boolean(type) && (
                <ZUITextView variant="Caption1-Reg" color="B03" testID={typeId}>
                  {type}
                </ZUITextView>
              )}
            </View>
          ))}
        </View>
      </ScrollView>
      <ActionBar>
        <ZUIButton
          size="medium"
          variant="outlined"
          disabled={showLoader}
          containerStyle={styles.button}
          onPress={onCancel}
        >
          {texts.cancel_cta}
        </ZUIButton>
        <ZUIButton
          size="medium"
          showLoader={showLoader}
          containerStyle={styles.button}
          testID={testIds.CONFIRM_CTA}
          onPress={onConfirm}
        >
          {texts.confirm_cta}
        </ZUIButton>
      </ActionBar>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: {
    gap: spacing.s2,
    paddingTop: spacing.s16,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s4,
  },
  amount: { marginBottom: spacing.s6 },
  card: {
    ...card,
    paddingHorizontal: spacing.s4,
  },
  row: { gap: 2, paddingVertical: spacing.s4 },
  divided: { borderTopWidth: 1, borderColor: colors.B06 },
  button: { flex: 1 },
}));
