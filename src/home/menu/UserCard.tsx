import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as pencil from '@/forms-charts/icons/phosphor/pencil-simple';
import * as seal from '@/forms-charts/icons/phosphor/seal-check';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useOneOvraPricingEnabled } from '@/shared/account/useOneOvraPricingEnabled';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { getAccreditedInvestorStatus } from '@/store/user/onboardingSelectors';
import {
  getDisplayName,
  getUserId,
  getUserPlan,
  selectFormattedPhoneNumber,
  selectUserEmail,
} from '@/store/user/selectors';
import { setInert } from '@/ui/hooks/setInert';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';
import { ENTER_ANIMATION_DURATION } from '@/ui/wrappers/enterAnimation';

import { CARD_HEIGHT, MAX_OFFSET_Y, SPACING } from './constants';
import { DRAWER_EVENTS } from './drawerEvents';
import { getFolding, isFolded } from './folding';
import { PricingButton, type PricingButtonHandle } from './PricingButton';
import { Tier } from './Tier';

const testIDs = addPackage({
  CONTAINER: 'user_card_container',
  USER_NAME: 'user_name',
  ACCOUNT_ID: 'account_id',
  EDIT_BUTTON: 'edit_button',
  USER_EMAIL: 'user_email',
  USER_MOBILE: 'user_mobile',
  ACCREDITED_ICON: 'accredited_icon',
});

const Pencil = createIcon(pencil.regular, phosphor);
const Seal = createIcon(seal.fill, phosphor);

interface UserCardProps {
  /** How far the menu's list has scrolled. */
  offsetY: SharedValue<number>;
  /** The height of the part that folds away, once it is known. */
  onMeasure: (lowerHeight: number) => void;
}

/** Who is logged in. */
export function UserCard({ offsetY, onMeasure }: UserCardProps) {
  const { width } = useFrame();
  const styles = useStyles();
  const [lowerHeight, setLowerHeight] = useState(0);
  const pricingButton = useRef<PricingButtonHandle>(null);
  const entryShift = useSharedValue(MAX_OFFSET_Y);
  useEffect(
    () => entryShift.set(withTiming(0, { duration: ENTER_ANIMATION_DURATION })),
    [entryShift],
  );

  // The coach mark hangs out of the card, until the card folds.
  const hideTooltip = () => pricingButton.current?.handleHideTooltip();
  useAnimatedReaction(
    () => offsetY.get() > MAX_OFFSET_Y,
    (isFolding) => {
      if (isFolding) scheduleOnRN(hideTooltip);
    },
  );
  const isLowerHidden = useSharedState(useDerivedValue(() => isFolded(offsetY.get())));
  const card = useAnimatedStyle(() => {
    const { cardShift, cardHeight } = getFolding(offsetY.get(), width, lowerHeight);
    const entry = entryShift.get();
    return {
      height: cardHeight,
      overflow: offsetY.get() > MAX_OFFSET_Y ? 'hidden' : 'visible',
      transform: [{ translateY: entry > 0 ? entry : cardShift }],
    };
  });
  const upper = useAnimatedStyle(() => ({
    width: getFolding(offsetY.get(), width, lowerHeight).upperWidth,
  }));
  const lower = useAnimatedStyle(() => ({
    transform: [{ translateY: getFolding(offsetY.get(), width, lowerHeight).lowerShift }],
  }));

  return (
    <Animated.View testID={testIDs.CONTAINER} style={[styles.card, card]}>
      <Animated.View style={[styles.upper, upper]}>
        <ThemeProvider theme={darkTheme}>
          <Identity />
        </ThemeProvider>
      </Animated.View>
      <Animated.View
        style={[styles.lower, { width: width - 2 * SPACING }, lower]}
        onLayout={({ nativeEvent }) => {
          setLowerHeight(nativeEvent.layout.height);
          onMeasure(nativeEvent.layout.height);
        }}
      >
        <View
          aria-hidden={isLowerHidden}
          ref={(view) => setInert(view, isLowerHidden)}
          style={styles.rows}
        >
          <Contact />
          <Plan ref={pricingButton} />
        </View>
      </Animated.View>
    </Animated.View>
  );
}

function Identity() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { brand_refresh, settings } = useTranslations();
  const { brokerage_account_text, customer_id_text } = brand_refresh.menu_screen;
  const name = useAppSelector(getDisplayName);
  const userId = useAppSelector(getUserId) ?? '';
  const brokerageId = useAppSelector(selectPortfolioId);
  const isAccredited = useAppSelector(getAccreditedInvestorStatus) === 'APPROVED';
  return (
    <>
      <View style={styles.identity}>
        <View style={styles.name}>
          <ZUITextView
            role="heading"
            variant="Sub2-Semi"
            numberOfLines={1}
            maxFontSizeMultiplier={textScaling.controlLabel}
            testID={testIDs.USER_NAME}
            style={styles.shrinking}
          >
            {name}
          </ZUITextView>
          {isAccredited && (
            <View role="img" aria-label={settings.accredited} testID={testIDs.ACCREDITED_ICON}>
              <Seal width={20} color={darkTheme.colors.G02} />
            </View>
          )}
        </View>
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={textScaling.controlLabel}
          testID={testIDs.ACCOUNT_ID}
        >
          {brokerageId
            ? interpolate(brokerage_account_text, { id: brokerageId })
            : interpolate(customer_id_text, { id: userId })}
        </ZUITextView>
      </View>
      <ZUIIconButton
        icon={Pencil}
        size={20}
        iconColor="B01"
        aria-label={settings.account_information.personal_details.screen_caption}
        testID={testIDs.EDIT_BUTTON}
        onPress={() => navigation.navigate(Routes.PERSONAL_DETAILS)}
      />
    </>
  );
}

function Contact() {
  const styles = useStyles();
  const email = useAppSelector(selectUserEmail);
  const mobile = useAppSelector(selectFormattedPhoneNumber);
  return (
    <View style={styles.row}>
      <ZUITextView
        variant="Caption1-Reg"
        color="B03"
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={testIDs.USER_EMAIL}
        style={styles.email}
      >
        {email}
      </ZUITextView>
      <ZUITextView
        variant="Caption1-Reg"
        color="B03"
        numberOfLines={1}
        testID={testIDs.USER_MOBILE}
        style={styles.mobile}
      >
        {mobile}
      </ZUITextView>
    </View>
  );
}

function Plan({ ref }: { ref: React.Ref<PricingButtonHandle> }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const hasPricing = useOneOvraPricingEnabled();
  const hasTier = Boolean(useAppSelector(getUserPlan));
  const openPricing = () => {
    logAnalytics(DRAWER_EVENTS.pricingClick());
    startTransaction(SENTRY_TRANSACTIONS.ONE_OVRA_PRICING);
    navigation.navigate(Routes.PRICING);
  };
  if (!hasTier && !hasPricing) return null;
  return (
    <View style={styles.row}>
      <Tier />
      {hasPricing && <PricingButton ref={ref} onPress={openPricing} />}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { alignItems: 'center' },
  upper: {
    zIndex: 1,
    height: CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
    backgroundColor: colors.header,
  },
  identity: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  shrinking: { flexShrink: 1 },
  lower: {
    paddingVertical: spacing.s3,
    paddingHorizontal: SPACING,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.B05,
    borderBottomLeftRadius: radius.m,
    borderBottomRightRadius: radius.m,
    backgroundColor: colors.W02,
  },
  rows: { gap: spacing.s2 },
  row: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.s3,
  },
  email: { flexShrink: 1 },
  mobile: { flexShrink: 0 },
}));
