import { Platform, View } from 'react-native';

import { REGION_FLAGS } from '@/assets/vectors/regionFlags';
import type { Country, Language } from '@/constants/countries';
import { getAvailableLanguageTexts, type getAvailableCountries } from '@/localisation/catalogue';
import { useTranslationsOf } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CountryOption } from './CountryOption';

const testIds = addPackage({ SAVE_BUTTON: 'confirm_cta' });

interface CountrySwitchModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onSubmit: () => void;
  countries: ReturnType<typeof getAvailableCountries>;
  selectedCountry: Country;
  selectedLanguage: Language;
  setCountry: (country: Country) => void;
  setLanguage: (language: Language) => void;
}

/** Speaks the language that is being chosen. */
export function CountrySwitchModal({
  isVisible,
  onDismiss,
  onSubmit,
  countries,
  selectedCountry,
  selectedLanguage,
  setCountry,
  setLanguage,
}: CountrySwitchModalProps) {
  const { general, at, settings_screen } = useTranslationsOf(selectedLanguage, selectedCountry);
  const [isDisclaimerOpen, openDisclaimer, closeDisclaimer] = useBooleanState(false);
  const styles = useStyles();
  const languages = getAvailableLanguageTexts(selectedCountry);
  const hasChoice = languages.length > 1;

  return (
    <>
      <ZUIBottomSheetModal
        isVisible={isVisible}
        onDismiss={onDismiss}
        title={general.new_change_region_text}
        titleBarStyle={styles.side}
        style={styles.sheet}
      >
        <RadioGroup
          aria-label={general.new_change_region_text}
          style={[styles.countries, styles.side]}
        >
          {countries.map(({ label, value }) => (
            <CountryOption
              key={value}
              name={label.name}
              icon={REGION_FLAGS[label.icon]}
              value={value}
              isSelected={value === selectedCountry}
              onPress={setCountry}
            />
          ))}
        </RadioGroup>
        {/* Keeps its place where there is no choice, so that the sheet keeps its height. */}
        <RadioGroup
          aria-label={settings_screen.setting_section.language_preferences.screen_caption}
          aria-hidden={!hasChoice}
          pointerEvents={hasChoice ? 'auto' : 'none'}
          style={[styles.languages, styles.side, !hasChoice && styles.hidden]}
        >
          {languages.map(({ label, value }, position) => {
            const isSelected = value === selectedLanguage;
            return (
              <View key={value} style={styles.languages}>
                {position > 0 && <View style={styles.divider} />}
                <AnimatedRipple
                  role="radio"
                  aria-label={undefined}
                  aria-checked={isSelected}
                  disabled={!hasChoice}
                  style={styles.language}
                  onPress={() => setLanguage(value)}
                >
                  <ZUITextView
                    variant={isSelected ? 'Sub3-Semi' : 'Body2-Reg'}
                    color={isSelected ? 'B07' : 'B02'}
                  >
                    {label}
                  </ZUITextView>
                </AnimatedRipple>
              </View>
            );
          })}
        </RadioGroup>
        <View style={[styles.side, styles.save]}>
          <ZUIButton uppercase testID={testIds.SAVE_BUTTON} onPress={onSubmit}>
            {general.new_save_cta}
          </ZUIButton>
        </View>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          scaleOnPress={false}
          style={styles.disclaimer}
          onPress={openDisclaimer}
        >
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.link}>
            {general.disclaimer_text}
          </ZUITextView>
        </AnimatedRipple>
      </ZUIBottomSheetModal>
      <ZUIBottomSheetModal
        isVisible={isDisclaimerOpen}
        onDismiss={closeDisclaimer}
        title={general.disclaimer_text}
      >
        <ZUITextView color="B03">{at.info_modal.disclaimer_all_country.description}</ZUITextView>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  /** The disclaimer reaches from edge to edge, the rest keeps a distance. */
  sheet: { paddingHorizontal: 0, paddingBottom: 0 },
  side: { paddingHorizontal: spacing.s6 },
  countries: { flexDirection: 'row', flexWrap: 'wrap' },
  languages: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  save: { marginTop: spacing.s4 },
  hidden: { opacity: 0 },
  language: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.s4 },
  divider: { width: 1, height: 20, backgroundColor: colors.B05 },
  disclaimer: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing.s6,
    paddingBottom: Platform.OS === 'ios' ? spacing.s6 : 0,
    backgroundColor: colors.B06,
  },
  link: { textDecorationLine: 'underline' },
}));
