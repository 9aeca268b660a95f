import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { ConvertCurrencyContainer } from './ConvertCurrencyContainer';

export function ConvertCurrencyScreen() {
  const params = useParams(ActRoutes.CONVERT_CURRENCY);
  const texts = useActTranslations().convert_currency_screen;
  return (
    <ScreenWrapper>
      <KeyboardSpace style={{ flex: 1 }}>
        <AnimatedBarWrapper showBackButton product={null} title={texts.convert_currency_caption}>
          <ConvertCurrencyContainer
            key={`${params.fromCurrency} ${params.toCurrency}`}
            {...params}
          />
        </AnimatedBarWrapper>
      </KeyboardSpace>
    </ScreenWrapper>
  );
}
