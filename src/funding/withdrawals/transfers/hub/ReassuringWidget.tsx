import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { useAppSelector } from '@/store/hooks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { REASSURANCE_EVENTS as EVENTS } from './hubEvents';
import { ReassuringGraph } from './ReassuringGraph';

const TURN = { duration: 500, easing: Easing.inOut(Easing.ease) };

interface ReassuringWidgetProps {
  portfolioType: string;
  /** Cash has no falls to sit out. */
  isInvestment: boolean;
}

/** A word with customers who are about to take their money out. */
export function ReassuringWidget({ portfolioType, isInvestment }: ReassuringWidgetProps) {
  const styles = useStyles();
  const texts = useTranslations().manage_funds_screen.reassuring_widget;
  const { navigate } = useAppNavigation();
  const { link } = useAdvisorData(portfolioType);
  const webViewUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.LEARN),
  );
  const isMotionReduced = useReducedMotion();
  const [isOpen, setOpen] = useState(false);
  const turn = useSharedValue(0);
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 180}deg` }] }));

  const show = (open: boolean) => {
    setOpen(open);
    turn.set(isMotionReduced ? Number(open) : withTiming(Number(open), TURN));
  };
  const toggle = () => {
    logAnalytics(EVENTS.collapse(portfolioType));
    show(!isOpen);
  };
  const learnMore = () => {
    logAnalytics(EVENTS.learnMore(portfolioType));
    navigate(Routes.WEBVIEW, { webViewUrl, title: texts.learn_more_cta, isBlogUrl: true });
  };
  const scheduleCall = () => {
    logAnalytics(EVENTS.scheduleCall(portfolioType));
    if (link)
      navigate(Routes.CALENDLY_WEBVIEW, { url: link, headerTitle: texts.schedule_call_cta });
  };
  const agree = () => {
    logAnalytics(EVENTS.ok(portfolioType));
    show(false);
  };

  return (
    <View style={styles.card}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        scaleOnPress={false}
        throttleTime={0}
        style={styles.header}
        onPress={toggle}
      >
        <ZUITextView variant="Sub3-Semi" style={styles.caption}>
          {texts.caption}
        </ZUITextView>
        <Animated.View style={chevron}>
          <ZUIIcon source={CaretDown} size={16} color="B03" />
        </Animated.View>
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen} style={styles.body}>
        <ZUITextView variant="Body2-Reg">
          {isInvestment ? texts.investment_text : texts.cash_text}
        </ZUITextView>
        <ZUITextView variant="Label2-Wide" upperCase color="B03">
          {isInvestment ? texts.graph_caption : texts.cash_graph_caption}
        </ZUITextView>
        <ReassuringGraph
          course={isInvestment ? 'investment' : 'cash'}
          label={isInvestment ? texts.graph_label : texts.cash_graph_label}
        />
        <View style={styles.answer}>
          <ZUITextView variant="Sub3-Semi">{texts.question_text}</ZUITextView>
          <ZUITextView variant="Body2-Reg">{texts.answer_text}</ZUITextView>
        </View>
        <View style={styles.links}>
          <ZUITextButton onPress={learnMore}>{texts.learn_more_cta}</ZUITextButton>
          {link && <ZUITextButton onPress={scheduleCall}>{texts.schedule_call_cta}</ZUITextButton>}
        </View>
        <ZUIButton size="medium" variant="outlined" containerStyle={styles.ok} onPress={agree}>
          {texts.ok_cta}
        </ZUIButton>
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
  },
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s4,
    outlineOffset: -2,
  },
  caption: { width: '85%' },
  body: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  answer: { gap: spacing.s1 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s6 },
  ok: { alignSelf: 'center' },
}));
