import { useTranslations } from '@/localisation/context';
import { ZelCard } from '@/ui/surfaces/ZelCard';

import { Explained } from './Explained';

/** What an accredited investor gives up, on the page where every road to it begins. */
export function ProtectionCard() {
  const texts = useTranslations().brand_refresh.accredited_screen.document_category_screen;
  return (
    <ZelCard outline spacious borderRadius="medium" style={{ flexDirection: 'row' }}>
      <Explained title={texts.protection_title} description={texts.protection_text} />
    </ZelCard>
  );
}
