/*
 * Lists the applied codes under a heading and opens the details of the one that is pressed. The
 * cards report their promo to one handler, which logs the press and puts the promo into state, and
 * the popup below the list reads it from there.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { REDEEM_EVENTS as redeemAnalytics } from '@/settings/event-tables/redeemEvents';
import type { Promo, ReferralHistory } from '@/store/user/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { PromoDetailPopup } from './PromoDetailPopup';
import { RedemptionCard } from './RedemptionCard';

interface RedemtpionSectionProps {
  /**
   * The codes serve as keys of the list, so each may occur only once in a history.
   */
  promoData?: ReferralHistory;
  isClickable?: boolean;
}

/** The codes that were applied. */
export function RedemtpionSection({ promoData, isClickable }: RedemtpionSectionProps) {
  const { spacing } = useTheme();
  const { redemptions_title_text } = useTranslations().brand_refresh.redeem_screen;
  // Dismissing changes only the flag and keeps the promo. The popup needs both to show something.
  const [details, setDetails] = useState<{ isVisible: boolean; promo?: Promo }>({
    isVisible: false,
  });
  // Covers a history that hasn't arrived, one without promos and an empty list: not even the
  // heading is shown. It has to stay below the hooks, which must run on every render.
  if (!promoData?.userPromos?.length) return null;
  const open = (promo: Promo) => {
    logAnalytics(redeemAnalytics.PROMO_STATUS_CLICK());
    setDetails({ isVisible: true, promo });
  };
  return (
    <View style={{ gap: spacing.s3 }}>
      <ZUITextView role="heading" upperCase variant="Label1-Wide" color="B03">
        {redemptions_title_text}
      </ZUITextView>
      {promoData.userPromos.map((promo) => (
        <RedemptionCard
          key={promo.code}
          promo={promo}
          isClickable={isClickable}
          onCardPress={open}
        />
      ))}
      <PromoDetailPopup
        isVisible={details.isVisible}
        promoData={details.promo}
        promoStatusDescription={promoData.promoStatusDescription}
        onDismiss={() => setDetails({ ...details, isVisible: false })}
      />
    </View>
  );
}
