import { type ComponentProps, useState } from 'react';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { InformationFilled } from '@/forms-charts/icons/InformationFilled';
import { PartyFilled } from '@/forms-charts/icons/PartyFilled';
import { PulseFilled } from '@/forms-charts/icons/PulseFilled';
import { SparklesTwoFiled } from '@/forms-charts/icons/SparklesTwoFiled';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { addPackage } from '@/ui/testIds';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

const testIds = addPackage({ INFO_BANNER: 'info_banner' });

type Look = Pick<ComponentProps<typeof ZelBanner>, 'icon' | 'tone'>;

const PLAIN: Look = { icon: InformationFilled, tone: 'neutral' };
const LOOKS: Partial<Record<string, Look>> = {
  LOCKED_IN: { icon: CheckFilled, tone: 'primary' },
  REINVESTED: { icon: SparklesTwoFiled, tone: 'primary' },
  MATURING: { icon: InformationFilled, tone: 'secondary' },
  MATURED: { icon: PartyFilled, tone: 'primary' },
  LEAVING: { icon: PulseFilled, tone: 'secondary' },
};

/** The server's word on where the term stands. One that was closed stays away until it has other news. */
export function InfoBanner({ portfolio }: TermProps) {
  const banner = portfolio.guaranteedPortfolioDetails.detailsScreenData?.bannerInfo;
  const [closedTitle, setClosedTitle] = useState<string>();
  if (!banner || banner.title === closedTitle) return null;
  const { type, title, subtitle } = banner;
  return (
    <ZelBanner
      {...(LOOKS[type] ?? PLAIN)}
      variant="default"
      layout={subtitle ? 'full' : 'inline'}
      showFullPrimaryText
      primaryText={title}
      descriptionText={subtitle || undefined}
      testID={testIds.INFO_BANNER}
      onCloseCtaPress={subtitle ? () => setClosedTitle(title) : undefined}
    />
  );
}
