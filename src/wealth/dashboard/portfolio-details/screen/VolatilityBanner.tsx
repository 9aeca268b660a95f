import { Information } from '@/forms-charts/icons/Information';
import type { Portfolio } from '@/store/portfolio/records';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { useOpenNudgeLink } from '@/wealth/dashboard/portfolio-details/nudges/useOpenNudgeLink';

/** Reassures the owner of an income portfolio while prices swing. */
export function VolatilityBanner({ portfolio }: { portfolio: Portfolio }) {
  const openLink = useOpenNudgeLink();
  const banner = portfolio.volatilityBanner;
  if (!banner) return null;
  return (
    <ZelBanner
      tone="primary"
      icon={Information}
      primaryText={banner.title}
      descriptionText={banner.message}
      showFullDescription
      primaryButtonText={banner.ctaText}
      onPrimaryButtonPress={() => openLink(banner.ctaLink, banner.title)}
    />
  );
}
