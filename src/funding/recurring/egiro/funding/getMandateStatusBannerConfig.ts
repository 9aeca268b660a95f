import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { Clock } from '@/forms-charts/icons/Clock';
import { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import type { Translations } from '@/localisation/strings';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';

interface StatusBanner {
  tone: 'warning' | 'positive';
  primaryText: string;
  icon: IconSource;
}

export const getMandateStatusBannerConfig = ({
  strings,
}: {
  strings: Translations['add_egiro_fund_screen'];
}): Partial<Record<MandateStatus, StatusBanner>> => ({
  [MandateStatus.PENDING]: {
    tone: 'warning',
    primaryText: strings.linking_bank_account_text,
    icon: Clock,
  },
  [MandateStatus.ACTIVE]: {
    tone: 'positive',
    primaryText: strings.ready_for_funding_text,
    icon: CheckHeavy,
  },
});
