import { useEffect } from 'react';

import { getMarketCommentary } from '@/content/store/selectors';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { CommentaryList } from './CommentaryList';
import { CONTENT_PAGE_EVENTS } from './contentPageEvents';
import { HeaderMirel } from './HeaderMirel';

/** All articles on the markets. */
export function MarketCommentary() {
  const { colors } = useTheme();
  const { caption } = useTranslations().market_commentary_section;
  const commentary = useAppSelector(getMarketCommentary);
  useEffect(() => logAnalytics(CONTENT_PAGE_EVENTS.commentaryLoad), []);
  if (!commentary) return null;
  return (
    <PageWrapper theme="light" backgroundColor={colors.G01} edges={['right', 'left']}>
      <HeaderMirel title={caption} />
      <CommentaryList />
    </PageWrapper>
  );
}
