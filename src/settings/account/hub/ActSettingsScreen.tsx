import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { SettingsContainer } from './SettingsContainer';

export function ActSettingsScreen() {
  const texts = useTranslations().brand_refresh.settings_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={texts.caption}>
      <SettingsContainer />
    </AnimatedBarWrapper>
  );
}
