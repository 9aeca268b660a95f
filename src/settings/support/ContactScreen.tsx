/*
 * Frames `ContactContainer` with a titled bar and a back button. Both `Routes.CONTACT` and
 * `ActRoutes.HELP` lead here.
 */
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ContactContainer } from './ContactContainer';

export function ContactScreen() {
  const { title_text } = useTranslations().brand_refresh.contact_us_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={title_text}>
      <ContactContainer />
    </AnimatedBarWrapper>
  );
}
