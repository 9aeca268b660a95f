import { useIsFocused } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { SuccessMessage } from '@/ui/feedback/SuccessMessage';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

const SHOWN_FOR = 4000;

/** Gives way to the list of alerts by itself. */
export function CreatePriceSuccessScreen() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const texts = useActTranslations().create_alert_success_screen;
  const { name, sourceScreen } = useParams(ActRoutes.CREATE_PRICE_SUCCESS);

  const showList = () => {
    const list = ActRoutes.TARGET_PRICE_ALERT;
    const isListOpen = navigation.getState().routes.some((route) => route.name === list);
    // A list on top of this screen would lead back to it, and it has no button.
    if (isListOpen && sourceScreen !== ActRoutes.STOCK_DETAILS) navigation.navigate(list);
    else navigation.replace(list);
  };
  useTimeout(showList, isFocused ? SHOWN_FOR : undefined);

  return (
    <ScreenWrapper>
      <SuccessMessage title={texts.success_text} text={interpolate(texts.desc_text, { name })} />
    </ScreenWrapper>
  );
}
