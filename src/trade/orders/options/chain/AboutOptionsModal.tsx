import { useActTranslations } from '@/localisation/context';
import { InfoListModal } from '@/trade/security/components/InfoListModal';

export function AboutOptionsModal(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const { learn_more_cta, about_options } = useActTranslations().options_screen;
  return <InfoListModal {...sheet} title={learn_more_cta} list={Object.values(about_options)} />;
}
