import { DeadEnd } from '@/app/errors/DeadEnd';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useActTranslations, useTranslations } from '@/localisation/context';

export function UnknownSecurity() {
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_details_screen;
  const { back_cta } = useTranslations().not_found_screen;
  return (
    <DeadEnd
      title={texts.not_found_title}
      description={texts.not_found_text}
      back={{ text: back_cta, leave: navigation.goBack }}
    />
  );
}
