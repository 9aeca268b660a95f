import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { getMagazineArticle } from '@/content/store/selectors';
import { type ContentId, setMagazineData } from '@/content/store/slice';
import { fetchMagazineArticle } from '@/content/store/thunks';
import { addToPath } from '@/services/addresses';
import { logAnalytics, logEventMoEngage } from '@/services/analytics/logEvent';
import { addClientParameters } from '@/shared/webviews/ourSite';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ArticleNextSection } from './ArticleNextSection';
import { ArticleSkeleton } from './ArticleSkeleton';
import { ArticleText } from './ArticleTextPage';
import { CONTENT_PAGE_EVENTS } from './contentPageEvents';
import { toNumber } from './toNumber';
import { TryAgainPopup } from './TryAgainPopup';

export interface MagazineParams {
  id?: ContentId;
  slug?: string;
}

/** An article of the magazine. What isn't one, such as a talk, opens on the magazine's own site. */
export function MagazineArticlePage() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { replace } = useAppNavigation();
  const { id = null, slug = null } = useParams(Routes.MAGAZINE_ARTICLE);
  const key = id || slug;
  const article = useAppSelector((state) => (key ? getMagazineArticle(state, key) : undefined));
  const siteUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.MAGAZINE_URL),
  );

  const fetchArticle = () => dispatch(fetchMagazineArticle(id, slug));
  useEffect(() => {
    if (id || slug) dispatch(fetchMagazineArticle(id, slug));
    logAnalytics(CONTENT_PAGE_EVENTS.magazineLoad(id));
    logEventMoEngage('wl_magazine_viewed', [{ name: 'id', desc: toNumber(id) }]);
  }, [dispatch, id, slug]);

  const openOnSite = useEffectEvent(() => {
    if (!article?.type || article.id || !slug || !siteUrl) return;
    const webViewUrl = addClientParameters(addToPath(siteUrl, slug));
    replace(Routes.WEBVIEW, { webViewUrl, isBlogUrl: true });
  });
  useEffect(() => openOnSite(), [article?.type]);

  if (!key) return null;
  const isThere = article?.id !== undefined;
  return (
    <AnimatedBarWrapper showBackButton>
      {isThere ? (
        <>
          <ArticleText article={article} />
          <ArticleNextSection
            data={article.next}
            onPress={() =>
              logAnalytics(CONTENT_PAGE_EVENTS.nextMagazineClick(article.next?.id, article.id))
            }
          />
        </>
      ) : (
        <ArticleSkeleton />
      )}
      <TryAgainPopup
        actionType={setMagazineData.type}
        onPrimaryAction={fetchArticle}
        onSecondaryAction={navigation.goBack}
      />
    </AnimatedBarWrapper>
  );
}
