/*
 * Shows the page of questions that the route's `url` names or, without one, the common page for
 * the customer's country and language. `FaqContainer` does the showing.
 */
import { useParams } from '@/app/navigation/useParams';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ActRoutes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { FaqContainer } from '@/shared/webviews/FaqContainer';
import { useAppSelector } from '@/store/hooks';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

/** Questions about the whole app, or an article. */
export function ActFaqScreen() {
  const params = useParams(ActRoutes.FAQ);
  const start = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_COMMON),
  );
  // This result is passed after the spread `params`, and the order counts: with the spread last, a
  // `url` of undefined among them would undo the fallback.
  const url = params.url ?? start;
  return (
    <ScreenWrapper product={null}>
      <FaqContainer
        // Opened again with another page, it starts from there.
        key={url}
        headerComponent={ActHeader}
        routeName={ActRoutes.FAQ}
        {...params}
        url={url}
      />
    </ScreenWrapper>
  );
}
