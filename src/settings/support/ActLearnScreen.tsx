/*
 * Opens the learning pages in `LearnContainer`, at the address given by the route or else at the
 * one for the customer's country and language.
 */
import { useNavigation } from '@react-navigation/native';

import { useParams } from '@/app/navigation/useParams';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ActRoutes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useAppSelector } from '@/store/hooks';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { LearnContainer } from './LearnContainer';

export interface ActLearnParams {
  /** A page; without it the region's first one opens. */
  url?: string;
}

export function ActLearnScreen() {
  const navigation = useNavigation();
  const { url } = useParams(ActRoutes.LEARN);
  const start = useAppSelector((state) => getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.LEARN));
  // Serves as the key as well as the address. Without a `url` in the route, a new start address in
  // the store therefore also makes the container begin afresh.
  const address = url ?? start;
  return (
    <ScreenWrapper>
      <LearnContainer
        // Opened again with another page, it starts from there.
        key={address}
        url={address}
        navigation={navigation}
        routeName={ActRoutes.LEARN}
        headerComponent={ActHeader}
      />
    </ScreenWrapper>
  );
}
