import { useTranslations } from '@/localisation/context';
import { Disclaimer } from '@/wealth/catalogue/landing/Disclaimer';

export function PlovaDisclaimer() {
  return <Disclaimer>{useTranslations().landingPages.plova_screen.disclaimer_text}</Disclaimer>;
}
