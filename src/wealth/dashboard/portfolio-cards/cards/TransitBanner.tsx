import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import { Pulse } from './icons';

/** Money is on its way: in the server's words, or else as a deposit that the customer has announced. */
export function TransitBanner({ message }: { message?: string }) {
  const texts = useTranslations().grouped_portfolio_details_screen;
  return (
    <ZelBanner
      font="small"
      showFullPrimaryText
      testID={ids.PORTFOLIO_BANNER}
      primaryText={message || texts.deposit_confirmation_text}
      tone={message ? 'primary' : 'neutral'}
      icon={message ? Pulse : Information}
      iconColor={message ? 'primaryPrimary' : 'materialOnSurfaceVariant'}
    />
  );
}
