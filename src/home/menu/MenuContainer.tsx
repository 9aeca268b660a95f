import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { deviceInfo } from '@/services/device/deviceInfo';
import { useAccountData } from '@/shared/account/useAccountData';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useSafeAreaTopInset } from '@/ui/bars/useTopInset';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { MenuItem } from '@/ui/press/MenuItem';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

import {
  APP_BAR_HEIGHT,
  CARD_HEIGHT,
  DISTANCE_FROM_NAVBAR,
  MAX_OFFSET_Y,
  SPACING,
} from './constants';
import { getHeadShift } from './folding';
import { LogOut } from './LogOut';
import { MenuBackground } from './MenuBackground';
import { MenuHorizontal } from './MenuHorizontal';
import { ProductSelectionPopup, type StatementsChoice } from './ProductSelectionPopup';
import { useMenuConfig } from './useMenuConfig';
import { UserCard } from './UserCard';

/** Everything about the account, with who is logged in on top. */
export function MenuContainer({ showBackButton = false }: { showBackButton?: boolean }) {
  const styles = useStyles();
  const top = useSafeAreaTopInset();
  const texts = useTranslations().brand_refresh.menu_screen;
  const { account_text } = useTranslations().load_failed;
  // Whatever fails, the customer can still log out.
  const account = useAccountData();

  const [choice, setChoice] = useState<StatementsChoice>();
  const [isChoiceOpen, setChoiceOpen] = useState(false);
  const { horizontal, vertical } = useMenuConfig((statements) => {
    setChoice(statements);
    setChoiceOpen(true);
  });

  const [lowerHeight, setLowerHeight] = useState(0);
  const offsetY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    offsetY.set(contentOffset.y);
  });
  const head = useAnimatedStyle(() => ({
    transform: [{ translateY: getHeadShift(offsetY.get()) }],
  }));
  // Half as far, so that it stays in the middle of what is left above the card.
  const bar = useAnimatedStyle(() => ({
    transform: [{ translateY: -getHeadShift(offsetY.get()) / 2 }],
  }));

  return (
    <View style={styles.page}>
      <Animated.View style={[styles.head, head]}>
        <View style={styles.picture}>
          <MenuBackground />
        </View>
        <Animated.View style={bar}>
          <AppBar showBackButton={showBackButton} />
        </Animated.View>
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.card, { top: top + APP_BAR_HEIGHT }]}>
        <UserCard offsetY={offsetY} onMeasure={setLowerHeight} />
      </View>
      <Animated.ScrollView
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={scrollHandler}
        // What has scrolled away ends at the folded card, not behind the bar.
        style={{ marginTop: top + APP_BAR_HEIGHT - MAX_OFFSET_Y }}
        contentContainerStyle={[
          styles.content,
          { paddingTop: MAX_OFFSET_Y + CARD_HEIGHT + lowerHeight + SPACING },
        ]}
      >
        {account.hasFailed && <LoadFailed compact message={account_text} onRetry={account.retry} />}
        <MenuHorizontal data={horizontal} />
        <View role="list" style={styles.list}>
          {vertical.map((entry, index) => (
            <View key={entry.caption} role="listitem">
              {index > 0 && <ZUIDivider style={styles.divider} />}
              <MenuItem {...entry} />
            </View>
          ))}
        </View>
        <LogOut />
        <ZUITextView variant="Caption1-Reg" color="B04" style={styles.version}>
          {interpolate(texts.version_text, { version: deviceInfo.getVersion() })}
        </ZUITextView>
      </Animated.ScrollView>
      <ProductSelectionPopup
        isVisible={isChoiceOpen}
        choice={choice}
        onDismiss={() => setChoiceOpen(false)}
      />
    </View>
  );
}

function AppBar({ showBackButton }: { showBackButton: boolean }) {
  const styles = useStyles();
  const top = useSafeAreaTopInset();
  const backLabel = useBackLabel();
  const navigation = useAppNavigation();
  const title = useTranslations().bottom_tabs.menu_label;
  return (
    <View style={[styles.bar, { marginTop: top }]}>
      {showBackButton && (
        <ZUIIconButton
          icon={CaretLeft}
          size={16}
          iconColor={darkTheme.colors.B01}
          aria-label={backLabel}
          onPress={() => navigation.goBack()}
        />
      )}
      <ZUITextView role="heading" variant="Price3-Reg" theme={darkTheme}>
        {title}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  head: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  bar: {
    height: APP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: SPACING,
  },
  card: { position: 'absolute', zIndex: 1, left: 0, right: 0 },
  content: {
    gap: spacing.s4,
    paddingHorizontal: SPACING,
    paddingBottom: DISTANCE_FROM_NAVBAR,
  },
  list: {
    ...card,
    overflow: 'hidden',
  },
  divider: { marginHorizontal: spacing.s4 },
  version: { textAlign: 'center' },
}));
