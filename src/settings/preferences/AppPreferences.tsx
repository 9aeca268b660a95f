import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { AppPreferencesContainer } from './AppPreferencesContainer';

export function AppPreferences() {
  const texts = useTranslations().brand_refresh.app_preferences_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={texts.title}>
      <AppPreferencesContainer />
    </AnimatedBarWrapper>
  );
}
