import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { apiCache } from '@/app/request/apiCache';
import { type Language, PREFERRED_LANGUAGE } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { getAvailableLanguageTexts } from '@/localisation/catalogue';
import { useLocale } from '@/localisation/context';
import { ACCOUNT_SETTINGS_EVENTS } from '@/services/analytics/account';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useCardStyles } from '@/settings/account/personal-details/useCardStyles';
import { useAppDispatch } from '@/store/hooks';
import { reloadPlace } from '@/store/reloadPlace';
import { patchUpdatePreferredLanguage } from '@/store/user/kycUpdateThunks';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

const testIds = addPackage({ RADIO_BUTTON: 'radio_button', CONTAINER: 'container' });

/** The app speaks the new language once the server knows that letters are to be in it too. */
export function LanguagePreference() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { appCountry, appLanguage, setAppLocale, strings } = useLocale();
  const texts = strings.settings_screen.setting_section.language_preferences;
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const { submit } = useSubmit();

  const navigateToDashboard = () => {
    // The server's own words are still in the old language.
    apiCache.clearCache();
    dispatch(reloadPlace('account'));
    navigation.reset({
      index: 0,
      routes: [{ name: Routes.DASHBOARD, params: { screen: Routes.TAB_HOME } }],
    });
  };
  const changeLanguage = (languageCode: Language) => {
    if (languageCode === appLanguage) return;
    logAnalytics(ACCOUNT_SETTINGS_EVENTS.REGION_AND_LANGUAGE_SELECTED(appCountry, languageCode));
    const language = PREFERRED_LANGUAGE[appCountry][languageCode] ?? '';
    submit(
      (done, failed) =>
        dispatch(patchUpdatePreferredLanguage({ language }, done, { onFailure: failed })),
      {
        lookAt: null,
        onDone: () => setAppLocale({ languageCode, onSuccess: navigateToDashboard }),
      },
    );
  };
  return (
    <AnimatedBarWrapper showBackButton product={ProductEnum.WEALTH} title={texts.screen_caption}>
      <RadioGroup
        aria-label={texts.screen_caption}
        testID={testIds.CONTAINER}
        style={[cardStyles.card, styles.list]}
      >
        {getAvailableLanguageTexts(appCountry).map(({ label, value }) => (
          <RadioRow
            key={value}
            title={label}
            isSelected={value === appLanguage}
            radioProps={{ testID: testIds.RADIO_BUTTON }}
            onPress={() => changeLanguage(value)}
          />
        ))}
      </RadioGroup>
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { margin: spacing.s4, padding: spacing.s2, gap: spacing.s1 },
}));
