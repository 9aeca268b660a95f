import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { readArticleParams } from '@/trade/discover/store/readArticleParams';

import { NewsDetailsContainer } from './NewsDetailsContainer';

export function NewsDetailsScreen() {
  const params = useParams(ActRoutes.NEWS_DETAILS);
  const { articleUrl, stockId } = readArticleParams(params);
  return (
    <NewsDetailsContainer
      key={articleUrl}
      articleUrl={articleUrl}
      stockId={stockId}
      isFetchTriggered={params.isFetchTriggered}
    />
  );
}
