import { isStockId } from '@/constants/security';

/**
 * What an article is asked for and stored under, from the parameters of its page. A link may give only the id in the
 * archive, and anything as the security.
 */
export function readArticleParams(params: { articleUrl?: unknown; stockId?: unknown } = {}) {
  const given = typeof params.articleUrl === 'string' ? params.articleUrl : '';
  return {
    articleUrl: given.includes('/') ? given : `article:archive/${given}`,
    stockId: isStockId(params.stockId) ? params.stockId : undefined,
  };
}
