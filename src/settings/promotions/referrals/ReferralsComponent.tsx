/*
 * Shows a form that adds a code to the account, with a way to the history below it. The outer
 * component only picks the theme, and the inner one holds the state through the shared code entry.
 * That entry supplies the text, the error, the reward and whether the button may be pressed, and
 * it reports each outcome back for analytics and a toast.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { REFERRAL_EVENTS } from '@/services/analytics/account';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  empty_promo as promotion_footer,
  promotion_header,
} from '@/settings/promotions/promoPictures';
import { useCodeEntry } from '@/shared/promotions/useCodeEntry';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { darkTheme, lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

/**
 * ADD_CTA marks the view around the button and ADD_CTA_RIPPLE the button itself, so a press in a
 * test belongs on the latter.
 */
const testIds = addPackage({
  PROMO_INPUT: 'promo_input',
  ADD_CTA: 'add_cta',
  ADD_CTA_RIPPLE: 'add_cta_ripple',
  VIEW_HISTORY_CTA: 'view_history_cta',
});

/**
 * The theme is settled in the outer component: "dark" gives the dark theme and "at" the light one.
 */
interface ReferralsComponentProps {
  /** A code to begin with. */
  promo?: string;
  /** "at" stands on the brokerage's paper. */
  theme?: 'dark' | 'at';
}

/** Adds a code to the account. */
export const ReferralsComponent = ({ theme = 'dark', promo }: ReferralsComponentProps) => (
  <ThemeProvider theme={theme === 'dark' ? darkTheme : lightTheme}>
    <CodeForm promo={promo} />
  </ThemeProvider>
);

/**
 * A component of its own because context is read from above: hooks that were called in
 * ReferralsComponent itself would miss the theme that its provider sets.
 */
function CodeForm({ promo }: Pick<ReferralsComponentProps, 'promo'>) {
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const { settings: texts, brand_refresh } = useTranslations();
  // In the field an error goes before a success, both for the colour and for the line below.
  // Without an error, that line shows the reward.
  const entry = useCodeEntry({
    start: promo,
    // Every outcome is logged, but only a success gets a toast. A refusal already stands under the
    // field, where it stays in view next to the code.
    onOutcome: (result, message) => {
      logAnalytics(REFERRAL_EVENTS.ADD_PROMO_CLICK(result, message));
      if (result === 'success')
        showToast(brand_refresh.redeem_screen.success_text, { type: 'success' });
    },
  });
  return (
    <KeyboardHandledScrollView contentContainerStyle={styles.page}>
      <View style={styles.picture}>
        <ZUIIcon source={promotion_header} width={200} height={152} />
      </View>
      <ZUIFormTextInput
        label={texts.addReferralCode.trim()}
        placeholder={texts.enterCode}
        value={entry.typed}
        autoCapitalize="characters"
        autoCorrect={false}
        state={entry.error ? 'error' : entry.isApplied ? 'success' : 'default'}
        infoMessage={entry.error || entry.reward}
        testID={testIds.PROMO_INPUT}
        onChange={entry.change}
      />
      <View testID={testIds.ADD_CTA}>
        <ZUIButton
          disabled={!entry.canApply}
          showLoader={entry.isApplying}
          testID={testIds.ADD_CTA_RIPPLE}
          onPress={entry.apply}
        >
          {texts.add}
        </ZUIButton>
      </View>
      <ZUITextButton
        testID={testIds.VIEW_HISTORY_CTA}
        containerStyle={styles.history}
        onPress={() => navigate(Routes.REFERRAL_HISTORY)}
      >
        {texts.viewHistory}
      </ZUITextButton>
      <View style={[styles.picture, styles.footer]}>
        <ZUIIcon source={promotion_footer} width={120} height={91} />
      </View>
    </KeyboardHandledScrollView>
  );
}

/**
 * The page grows to at least the height of the scroll view, and the automatic margin then pushes
 * the lower picture to the bottom. If the content is taller than the view, the picture just
 * follows the link to the history.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing.s6, padding: spacing.s6 },
  picture: { alignItems: 'center' },
  footer: { marginTop: 'auto' },
  history: { alignSelf: 'center' },
}));
