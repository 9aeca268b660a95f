/*
 * Greets the customer by first name and explains the questions that follow, in a dark scope of its
 * own. The outer component sets up what surrounds the page, namely the theme, the status bar and
 * the way on, and the inner one draws it. The footer's button continues, while the cross goes
 * back.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppSelector } from '@/store/hooks';
import { getDisplayFirstName } from '@/store/user/selectors';
import { PageCross } from '@/ui/press/PageCross';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { IntroDrawing } from '@/wealth/create/recommender/drawings';

import { useContinuation } from './useContinuation';

/** Says why questions come before a new portfolio. It is dark, as they are. */
export function NewSuitabilityIntro() {
  const goOn = useContinuation(useParams(Routes.NEW_SUITABILITY_INTRO));
  // A screen can stay mounted beneath the ones opened from it. Drawing the StatusBar only while
  // focused keeps its light content from carrying over to them.
  const isFocused = useIsFocused();
  return (
    <ThemeScope isDark>
      {isFocused && <StatusBar barStyle="light-content" />}
      <NewSuitabilityIntroContainer onSubmit={goOn} />
    </ThemeScope>
  );
}

/**
 * Has to be a component of its own: useStyles reads the theme from the context, so it must run
 * below ThemeScope to get the dark colours. Called in the outer component, it would get the theme
 * of the surroundings.
 */
function NewSuitabilityIntroContainer({ onSubmit }: { onSubmit: () => void }) {
  const styles = useStyles();
  // The page itself keeps clear of the status bar, by adding the top inset as padding.
  const { top } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  const texts = useTranslations().recommender_suitability_intro;
  const name = useAppSelector(getDisplayFirstName);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <PageCross size={20} hitSlop={12} style={styles.close} onPress={goBack} />
      <ScrollView contentContainerStyle={styles.welcome}>
        <IntroDrawing />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
          {interpolate(texts.title_text, { name })}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
          {texts.desc_text}
        </ZUITextView>
      </ScrollView>
      <OnboardingScreenFooter primaryText={texts.next_cta} onPrimarySubmit={onSubmit} />
    </View>
  );
}

/**
 * flexGrow lets the welcome fill the page, so short content is centred and long content scrolls.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  close: { alignSelf: 'flex-end', margin: spacing.s4 },
  welcome: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    paddingBottom: spacing.s16,
  },
  centred: { textAlign: 'center' },
}));
