/*
 * Lists the payouts it is given in a bottom sheet, with a button that turns their order round. The
 * parent owns the visibility and the data, while the order is local state that drives the button's
 * text, the turn of its caret and the direction of the list.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { useActTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MonthRow, type Payout, PayoutHeading } from './PayoutRow';
import { useTableStyles } from './tableStyles';
import { monthlyPayoutTestIDs as testIDs } from './testIds';

interface MonthlyPayoutModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** The newest first. */
  payouts: Payout[];
}

/** Every payout so far. */
export function MonthlyPayoutModal({ payouts, ...sheet }: MonthlyPayoutModalProps) {
  const styles = useStyles();
  const table = useTableStyles();
  const texts = useActTranslations().interest_income_dashboard_screen;
  // The state belongs to this component and not to the open sheet, so the chosen order outlasts
  // closing for as long as the parent keeps the component mounted.
  const [isNewestFirst, setNewestFirst] = useState(true);
  // The caret turns half a circle with an animation, while the text beside it changes at once.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isNewestFirst ? '0deg' : '180deg') }],
  }));
  // The sheet's own scrolling is off because the list scrolls by itself beneath a heading that
  // stays put. Nothing is sorted here: the order relies on the payouts arriving newest first.
  // `reverse` works in place, so it gets a copy and the parent's array keeps its order.
  return (
    <ZelBottomSheetModal
      {...sheet}
      scrollable={false}
      title={texts.monthly_payouts_text}
      testID={testIDs.MODAL}
    >
      <TextView color="materialOnSurfaceVariant">{texts.monthly_payouts_description_text}</TextView>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        throttleTime={0}
        showRipple={false}
        testID={testIDs.SORT_CTA}
        style={styles.sort}
        onPress={() => setNewestFirst(!isNewestFirst)}
      >
        <TextView variant="Body-Bolder-Sm" color="primaryPrimary">
          {isNewestFirst ? texts.newest_first_cta : texts.oldest_first_cta}
        </TextView>
        <Animated.View style={turn}>
          <ZUIIcon source={CaretDownHeavy} size={10} color="primaryPrimary" />
        </Animated.View>
      </AnimatedRipple>
      <View style={[table.frame, styles.frame]}>
        <PayoutHeading testIDs={testIDs} style={[styles.inset, table.heading]} />
        <ScrollView nestedScrollEnabled tabIndex={0} style={styles.list}>
          {(isNewestFirst ? payouts : [...payouts].reverse()).map((payout) => (
            <MonthRow
              key={payout.date}
              payout={payout}
              testIDs={testIDs}
              style={[styles.inset, table.divided]}
            />
          ))}
        </ScrollView>
      </View>
    </ZelBottomSheetModal>
  );
}

/**
 * The frame may shrink when the sheet runs short of height, and the list stops growing at 400 and
 * scrolls from there.
 */
const useStyles = makeStyles(({ spacing }) => ({
  sort: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 44,
  },
  frame: { flexShrink: 1 },
  list: { maxHeight: 400 },
  inset: { paddingHorizontal: spacing.s3 },
}));
