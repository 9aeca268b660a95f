import { useEffect } from 'react';
import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import type { Currency } from '@/constants/countries';
import { formatCurrency } from '@/localisation/amounts';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { writeRate } from '@/localisation/writeRate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Announced } from '@/ui/feedback/Announced';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ConfirmModalEnum } from './constants';
import { CONVERT_CURRENCY_EVENTS, CONVERT_CURRENCY_SUCCESS_EVENTS } from './events';
import { RateBadge } from './RateBadge';
import { confirmModalTestIDs as testIds } from './testIds';

export interface Conversion {
  from: Currency;
  to: Currency;
  fromAmount: string;
  /** Empty while there is no quote. */
  toAmount: string;
  rate?: string;
}

interface ConfirmModalProps {
  /** Nothing while it is closed. */
  state: ConfirmModalEnum | undefined;
  conversion: Conversion;
  isConverting: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  onDismiss: () => void;
  /** What can be used now of the currency that was bought, once that is known. */
  latestBalance: number | undefined;
  onViewHistory: () => void;
  onStartTrading: () => void;
  /** Back to the withdrawal that the conversion was for. */
  onWithdraw?: () => void;
}

/** Asks once more before money is converted, and then says that it is. */
export function ConfirmModal({ state, ...props }: ConfirmModalProps) {
  const texts = useActTranslations().convert_currency_screen;
  const isDone = state === ConfirmModalEnum.SUCCESS;
  return (
    <ZUIBottomSheetModal
      isVisible={state !== undefined}
      title={isDone ? undefined : texts.confirm_modal.title}
      label={texts.convert_currency_caption}
      onDismiss={props.isConverting ? undefined : props.onDismiss}
    >
      {isDone ? <Success {...props} /> : <Review {...props} />}
    </ZUIBottomSheetModal>
  );
}

type ContentProps = Omit<ConfirmModalProps, 'state'>;

function Review({ conversion, isConverting, onConfirm, onCancel }: ContentProps) {
  const styles = useStyles();
  const { convert_currency_screen, general } = useActTranslations();
  const { conversion_rate_modal } = useTranslations().brand_refresh;
  const texts = convert_currency_screen.confirm_modal;
  const [isExplained, explain] = useBooleanState();
  const { from, to, fromAmount, toAmount, rate } = conversion;
  const money = (amount: string, currency: Currency) =>
    amount ? formatCurrency(Number(amount), currency) : '–';
  return (
    <View style={styles.content}>
      <SummaryRows
        rows={[
          { label: texts.from_text, value: money(fromAmount, from) },
          { label: texts.to_text, value: money(toAmount, to) },
        ]}
      />
      {rate && (
        <RateBadge
          rate={writeRate(rate, from, to)}
          ids={testIds}
          onTooltipPress={() => {
            logAnalytics(CONVERT_CURRENCY_EVENTS.fxRateTooltipClick());
            explain();
          }}
        />
      )}
      {isExplained && (
        <Announced>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
            {conversion_rate_modal.description}
          </ZUITextView>
        </Announced>
      )}
      <ZUIButton disabled={!rate} showLoader={isConverting} onPress={onConfirm}>
        {texts.confirm_cta}
      </ZUIButton>
      <ZUIButton variant="outlined" disabled={isConverting} onPress={onCancel}>
        {general.cancel_cta}
      </ZUIButton>
    </View>
  );
}

function Success({ conversion, latestBalance, ...actions }: ContentProps) {
  const styles = useStyles();
  const texts = useActTranslations().convert_currency_screen;
  const { to, toAmount, from, fromAmount } = conversion;
  useEffect(() => {
    logAnalytics(CONVERT_CURRENCY_SUCCESS_EVENTS.screenLoad());
  }, []);
  const buttons = [
    ...(actions.onWithdraw
      ? [{ id: testIds.WITHDRAW_CTA, text: texts.withdraw_cta, onPress: actions.onWithdraw }]
      : []),
    {
      id: testIds.START_TRADING_CTA,
      text: texts.start_trading_cta,
      onPress: actions.onStartTrading,
    },
    { id: testIds.VIEW_HISTORY_CTA, text: texts.view_history_cta, onPress: actions.onViewHistory },
  ];
  return (
    <View style={styles.content}>
      <View style={styles.drawing}>
        <TradeSuccessDrawing width={160} />
      </View>
      <Announced>
        <View style={styles.words}>
          <ZUITextView
            variant="Price4-Reg"
            style={styles.centred}
            testID={testIds.CONVERTED_TO_TEXT}
          >
            {interpolate(texts.converted_to_text, {
              from: formatCurrency(Number(fromAmount), from),
              to: formatCurrency(Number(toAmount), to),
            })}
          </ZUITextView>
          {latestBalance !== undefined && (
            <ZUITextView
              variant="Body2-Reg"
              color="B03"
              style={styles.centred}
              testID={testIds.LATEST_BALANCE_TEXT}
            >
              {interpolate(texts.latest_balance_text, {
                amount: formatCurrency(latestBalance, to, false, 'truncate'),
              })}
              {latestBalance < Number(toAmount) && ` ${texts.reserved_text}`}
            </ZUITextView>
          )}
        </View>
      </Announced>
      {buttons.map(({ id, text, onPress }, index) => (
        <ZUIButton
          key={id}
          testID={id}
          variant={index === 0 ? 'contained' : 'outlined'}
          onPress={onPress}
        >
          {text}
        </ZUIButton>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s3 },
  drawing: { alignItems: 'center' },
  words: { gap: spacing.s2, marginBottom: spacing.s2 },
  centred: { textAlign: 'center' },
}));
