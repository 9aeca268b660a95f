import { type Country, type Language } from '@/constants/countries';
import { getSupportedLanguage } from '@/localisation/catalogue';
import { useTranslationsOf } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { PartialTheme } from '@/ui/theme/useTheme';
import { makeStyles } from '@/ui/theme/useTheme';

import { CountrySelector } from './CountrySelector';
import { LanguageSelector } from './LanguageSelector';
import { localeTestIds } from './testIds';

interface LocaleSelectorProps {
  componentTheme?: PartialTheme;
  visible: boolean;
  onDismiss: () => void;
  language: Language;
  country: Country;
  onSubmit: () => void;
  setCountry: (country: Country) => void;
  setLanguage: (language: Language) => void;
}

/** Speaks the language that is being chosen. */
export function LocaleSelector({
  componentTheme,
  visible,
  onDismiss,
  language,
  country,
  onSubmit,
  setCountry,
  setLanguage,
}: LocaleSelectorProps) {
  const { general, at } = useTranslationsOf(language, country);
  const { caption, description } = at.info_modal.disclaimer_all_country;
  const [isDisclaimerOpen, openDisclaimer, closeDisclaimer] = useBooleanState(false);
  const styles = useStyles();
  return (
    <>
      <ZUIBottomSheetModal
        isVisible={visible}
        label={general.new_change_region_text}
        showTitleBar={false}
        theme={componentTheme}
        testID={localeTestIds.SELECTOR_CONTAINER}
        onDismiss={onDismiss}
      >
        <LanguageSelector
          appLanguage={language}
          appCountry={country}
          onPress={(_, next) => setLanguage(next)}
        />
        <ZUIDivider style={styles.divider} />
        <CountrySelector
          appCountry={country}
          appLanguage={language}
          onPress={(_, next) => {
            setLanguage(getSupportedLanguage(language, next));
            setCountry(next);
          }}
        />
        <ZUIButton
          testID={localeTestIds.CONFIRM_CTA}
          containerStyle={styles.confirm}
          onPress={onSubmit}
        >
          {general.save_and_continue_cta}
        </ZUIButton>
        <ZUITextButton
          textVariant="Caption1-Reg"
          testID={localeTestIds.DISCLAIMER_CTA}
          style={styles.disclaimer}
          onPress={openDisclaimer}
        >
          {general.disclaimer_text}
        </ZUITextButton>
      </ZUIBottomSheetModal>
      <ZUIBottomSheetModal
        isVisible={isDisclaimerOpen}
        title={caption}
        theme={componentTheme}
        testID={localeTestIds.DISCLAIMER_MODAL}
        onDismiss={closeDisclaimer}
      >
        <ZUITextView color="B03">{description}</ZUITextView>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  divider: { marginVertical: spacing.s3 },
  confirm: { marginTop: spacing.s4 },
  disclaimer: { alignSelf: 'center', marginTop: spacing.s4 },
}));
