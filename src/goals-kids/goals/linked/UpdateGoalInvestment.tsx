/*
 * Shows a sheet of holdings with check boxes and links the ticked ones to the goal, or unlinks
 * them, depending on type. Ticks live in local state as stock ids until they are saved. Saving
 * turns them into tickers and dispatches one update through useSubmit, which reports back whether
 * it was done or refused. Either outcome clears the ticks and closes the sheet, and a refusal also
 * shows its message in the error banner.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { getStockId, toTicker } from '@/constants/security';
import { UPDATE_GOAL_POPUP_EVENTS as EVENTS } from '@/goals-kids/goals/goalEvents';
import {
  selectGoalLinkedHoldingsData,
  selectGoalUnlinkedHoldingsData,
} from '@/goals-kids/store/goalSelectors';
import { updateGoalHoldings } from '@/goals-kids/store/goalThunks';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Holding } from '@/store/trade-account/slice';
import { showActErrorBanner } from '@/store/ui/slice';
import { HoldingsCard } from '@/trade/holdings-watch/holdings/HoldingsCard';
import { ZUICheckbox } from '@/ui/controls/ZUICheckbox';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  LOADER: 'loader',
  POPUP: 'popup',
  CARD: 'card',
  CHECKBOX: 'checkbox',
  TITLE: 'title',
  SAVE_CTA: 'save_btn',
  HOLDING_CARD: 'holding_card',
});

interface UpdateGoalInvestmentProps {
  /**
   * Decides which holdings are listed, the wording, the direction of the update and the detail in
   * the analytics events.
   */
  type: 'link' | 'unlink';
  visible: boolean;
  onDismiss: () => void;
}

/** Links holdings to the goal, or unlinks them. */
export function UpdateGoalInvestment({ type, visible, onDismiss }: UpdateGoalInvestmentProps) {
  const styles = useStyles();
  const { height } = useFrame();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().goals_screen.update_investment_popup;
  const { submit, isSubmitting } = useSubmit();
  const isLink = type === 'link';
  // Each direction lists what it can change: holdings that aren't linked yet when linking, and the
  // linked ones when unlinking.
  const holdings = useAppSelector(
    isLink ? selectGoalUnlinkedHoldingsData : selectGoalLinkedHoldingsData,
  );
  /** Stock ids in the order in which they were ticked. */
  const [selection, setSelection] = useState<readonly string[]>([]);
  // Runs after the first render and again if the direction changes, but not at each tick.
  useEffect(() => logAnalytics(EVENTS.componentLoad(isLink)), [isLink]);

  // Ticks or unticks one holding. Only ticking is logged, as the first branch returns before the
  // event. New ids go to the end, so ticking AAPL and then BTC links them in that order.
  const toggle = (stockId: string) => {
    if (selection.includes(stockId)) return setSelection(selection.filter((id) => id !== stockId));
    logAnalytics(EVENTS.unlinkInvestmentClick(isLink));
    setSelection([...selection, stockId]);
  };
  // The ticks are cleared as well as the sheet closed, because the state would outlive a sheet
  // that is merely hidden and the same ids would still be ticked next time.
  const finish = () => {
    setSelection([]);
    onDismiss();
  };
  const save = () => {
    logAnalytics(EVENTS.saveCtaClick(isLink));
    // The update takes tickers, while rows are identified by stock ids such as VOO:US.
    const tickers = selection.map(toTicker);
    // The thunk gets the two callbacks from submit, which is how isSubmitting and the outcomes
    // below follow the request.
    submit((done, failed) => dispatch(updateGoalHoldings(isLink, tickers, done, failed)), {
      // The same once more changes nothing.
      lookAt: null,
      onDone: finish,
      // A refusal closes the sheet too, so the customer reads the reason in the banner and has to
      // tick again for another attempt.
      onRefused: (message) => {
        dispatch(showActErrorBanner({ message }));
        finish();
      },
    });
  };

  // While the update is under way the sheet gets no onDismiss and a loader is laid over it, so
  // that it isn't closed before the outcome is known. Save is disabled as long as nothing is
  // ticked. The list takes half the height of the frame and scrolls, which leaves room for the
  // buttons below it.
  return (
    <ActBottomSheet
      isVisible={visible}
      title={isLink ? texts.link_existing_text : texts.unlink_existing_text}
      testID={testIDs.POPUP}
      onDismiss={isSubmitting ? undefined : onDismiss}
    >
      <View style={styles.columns}>
        {[texts.asset_qty_list_header_text, texts.value_list_header_text].map((label) => (
          <ZUITextView key={label} variant="Caption1-Reg" color="B03">
            {label}
          </ZUITextView>
        ))}
      </View>
      <ScrollView style={{ height: height / 2 }}>
        {holdings.map((holding) => {
          // The same id serves as key, for looking up the tick and for toggling, so a row keeps
          // its tick when the list changes its order.
          const stockId = getStockId(holding);
          return (
            <HoldingRow
              key={stockId}
              holding={holding}
              isChecked={selection.includes(stockId)}
              onPress={() => toggle(stockId)}
            />
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <ZUIButton
          uppercase
          size="medium"
          variant="outlined"
          containerStyle={styles.button}
          onPress={() => {
            // Cancelling sends no update and goes straight to onDismiss.
            logAnalytics(EVENTS.cancelCtaClick(isLink));
            onDismiss();
          }}
        >
          {texts.cancel_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          size="medium"
          disabled={selection.length === 0}
          containerStyle={styles.button}
          testID={testIDs.SAVE_CTA}
          onPress={save}
        >
          {texts.save_cta}
        </ZUIButton>
      </View>
      {isSubmitting && <FullScreenLoader theme="at" testID={testIDs.LOADER} />}
    </ActBottomSheet>
  );
}

interface HoldingRowProps {
  holding: Holding;
  isChecked: boolean;
  onPress: () => void;
}

/**
 * The whole row is the control: it has the role and state of a check box and takes the press,
 * while the box inside only displays the tick. With a throttle time of 0, two quick presses tick
 * and untick. The change figures of the holding are left out here.
 */
function HoldingRow({ holding, isChecked, onPress }: HoldingRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={undefined}
      aria-checked={isChecked}
      throttleTime={0}
      scaleOnPress={false}
      testID={testIDs.CARD}
      style={styles.row}
      onPress={onPress}
    >
      <ZUICheckbox checked={isChecked} testID={testIDs.CHECKBOX} />
      <View style={styles.holding}>
        <HoldingsCard {...holding} showChangeData={false} testID={testIDs.HOLDING_CARD} />
      </View>
    </AnimatedRipple>
  );
}

/**
 * The gap in row and the spacing in the left padding of columns have to stay equal, or the
 * headings no longer line up with the cards.
 */
const useStyles = makeStyles(({ spacing }) => ({
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: spacing.s2,
    // Above the cards, which begin after the check boxes.
    paddingLeft: 20 + spacing.s3,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  holding: { flex: 1 },
  buttons: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s4 },
  button: { flex: 1 },
}));
