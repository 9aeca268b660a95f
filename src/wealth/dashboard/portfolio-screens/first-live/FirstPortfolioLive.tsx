import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useReducedMotion,
  withTiming,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import celebration from '@/assets/lottie/celebration.json';
import { Routes } from '@/constants/routes';
import { formatFigure, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import Animation from '@/platform/Animation';
import { logAnalytics } from '@/services/analytics/logEvent';
import { firstPortfolioLiveEvents as EVENTS } from '@/services/analytics/portfolios';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectFirstLivePortfolio } from '@/store/portfolio/selectFirstLivePortfolio';
import { setFirstPortfolioVideoSeen } from '@/store/user/settingThunks';
import { setShowFirstPortfolioLive } from '@/store/user/slice';
import { PageCross } from '@/ui/press/PageCross';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { AnimatedBox } from '@/ui/surfaces/AnimatedBox';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { FirstPortfolioVideo } from './FirstPortfolioVideo';

const testIds = addPackage({
  CONTAINER: 'first_portfolio_container',
  CLOSE_BUTTON: 'first_portfolio_close_button',
  VIEW_PORTFOLIO_CTA: 'view_portfolio_cta',
});

type Phase = 'initial' | 'intermediate' | 'finished';

/** The longest that each phase lasts: an animation that can't play never says that it is over. */
const NEXT: Partial<Record<Phase, [phase: Phase, after: number]>> = {
  initial: ['intermediate', 300],
  intermediate: ['finished', 3500],
};
const FADE = { duration: 300 };
const MOVE = { ...FADE, easing: Easing.bezier(0.04, 0.32, 0.71, 0.85) };

/** Celebrates that a customer's first money is invested. */
export function FirstPortfolioLive() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { height } = useFrame();
  const texts = useTranslations().first_portfolio_live_screen;
  const portfolio = useAppSelector(selectFirstLivePortfolio);
  const [phase, setPhase] = useState<Phase>(useReducedMotion() ? 'finished' : 'initial');
  const [hasVideo, setHasVideo] = useState(true);
  const countWatched = useVisit();

  useEffect(() => {
    const next = NEXT[phase];
    if (!next) return;
    const timer = setTimeout(() => setPhase(next[0]), next[1]);
    return () => clearTimeout(timer);
  }, [phase]);

  // The words stand in the middle until the video needs the room.
  const isVideoShown = phase === 'finished' && hasVideo;
  const offset = isVideoShown ? 0 : height / 2 - 50;
  const opacity = phase === 'initial' ? 0 : 1;
  const arrival = useAnimatedStyle(() => ({
    opacity: withTiming(opacity, FADE),
    transform: [{ translateY: withTiming(offset, MOVE) }],
  }));

  const close = () => {
    logAnalytics(EVENTS.closeClicked);
    navigation.goBack();
  };
  const viewPortfolio = () => {
    logAnalytics(EVENTS.viewPortfolioClicked);
    if (!portfolio) return navigation.goBack();
    navigation.replace(Routes.ACTIVE_PORTFOLIO, {
      portfolioId: portfolio.id,
      sourceScreen: Routes.FIRST_PORTFOLIO_LIVE,
    });
  };
  const renderAnimation = () =>
    phase === 'intermediate' && (
      <AnimatedBox
        aria-hidden
        items="center"
        justify="center"
        entering={FadeIn.duration(200)}
        exiting={FadeOut.duration(100)}
        style={styles.animation}
      >
        <Animation
          source={celebration}
          loop={false}
          size={height}
          onFinish={() => setPhase('finished')}
        />
      </AnimatedBox>
    );

  return (
    <SafeAreaViewFixed testID={testIds.CONTAINER} style={styles.page}>
      {renderAnimation()}
      <View style={styles.content}>
        <AnimatedBox style={[styles.words, arrival]}>
          <ZUITextView role="heading" variant="Price3-Reg" style={styles.centred}>
            {texts.title_text}
          </ZUITextView>
          {portfolio && (
            <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
              {interpolate(texts.invested_text, {
                amount:
                  getCurrencySymbol(portfolio.currency) + formatFigure(portfolio.netInvestedAmount),
                name: portfolio.name,
              })}
            </ZUITextView>
          )}
        </AnimatedBox>
        <View style={styles.stage}>
          {isVideoShown && (
            <AnimatedBox shrink={1} entering={FadeIn.delay(MOVE.duration)}>
              <FirstPortfolioVideo onWatched={countWatched} onError={() => setHasVideo(false)} />
            </AnimatedBox>
          )}
        </View>
        <ZUIButton testID={testIds.VIEW_PORTFOLIO_CTA} onPress={viewPortfolio}>
          {texts.view_portfolio_cta}
        </ZUIButton>
        <PageCross size={20} testID={testIds.CLOSE_BUTTON} style={styles.close} onPress={close} />
      </View>
    </SafeAreaViewFixed>
  );
}

/** However the screen is left, it counts as seen. Answers a function that adds to the seconds watched. */
function useVisit() {
  const dispatch = useAppDispatch();
  const watched = useRef(0);
  const leave = useEffectEvent(() => {
    logAnalytics(EVENTS.watchTime(Math.round(watched.current)));
    // Also when the request fails: else the screen would be back at once.
    dispatch(setShowFirstPortfolioLive(false));
    dispatch(setFirstPortfolioVideoSeen());
  });
  const navigation = useNavigation();
  useEffect(() => logAnalytics(EVENTS.screenLoad), []);
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
  return (seconds: number) => {
    watched.current += seconds;
  };
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.G01 },
  animation: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { flex: 1, gap: spacing.s4, padding: spacing.s4, paddingTop: spacing.s12 },
  words: { gap: spacing.s2, paddingHorizontal: spacing.s2 },
  centred: { textAlign: 'center' },
  stage: { flex: 1, justifyContent: 'center' },
  close: { position: 'absolute', top: spacing.s1, right: spacing.s1, width: 44, height: 44 },
}));
