import { useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HeaderShareButton } from '@/trade/security/components/HeaderShareButton';
import { useShare } from '@/ui/hooks/useShare';

import { getArticleLink } from './getArticleLink';
import { NEWS_DETAILS_EVENTS } from './newsEvents';
import { newsDetailsTestIds } from './testIds';

interface NewsShareButtonProps {
  title: string;
  articleUrl: string;
  stockId?: string;
  ticker?: string;
}

export function NewsShareButton({ title, articleUrl, stockId, ticker }: NewsShareButtonProps) {
  const { appCountry } = useLocale();
  const share = useShare();
  return (
    <HeaderShareButton
      testID={newsDetailsTestIds.SHARE_BUTTON}
      onShare={() => {
        void share(`${title}\n\n${getArticleLink(appCountry, articleUrl, stockId)}`);
        logAnalytics(NEWS_DETAILS_EVENTS.shareClick(ticker));
      }}
    />
  );
}
