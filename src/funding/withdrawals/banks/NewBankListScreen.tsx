/*
 * Frames the newer bank list and gives the bar's back button and the device's back press the same
 * way out.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTheme } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { NewBankListContainer } from './new-list/NewBankListContainer';

export function NewBankListScreen() {
  const params = useParams(Routes.NEW_BANK_LIST);
  const { colors } = useTheme();
  const { getState, pop } = useAppNavigation();
  const texts = useTranslations().brand_refresh.bank_details_screen;
  const goBack = () => {
    // Linking that began on this list has put another one on top of it.
    const { routes } = getState();
    // With two lists on top of each other, the last route but one is a list too, so both go. With
    // any other screen below, or none, only this one does.
    pop(routes.at(-2)?.name === Routes.NEW_BANK_LIST ? 2 : 1);
    // True tells React Native's back handling that the press has been dealt with, so it doesn't go
    // back once more.
    return true;
  };
  useBackHandler(goBack);
  return (
    <Screen
      boldTitle
      product={null}
      title={texts.new_title_text}
      style={{ backgroundColor: colors.materialContainerLow }}
      onBackPress={goBack}
    >
      <NewBankListContainer {...params} />
    </Screen>
  );
}
