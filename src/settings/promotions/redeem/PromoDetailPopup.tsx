/*
 * Turns a flag and a promo into the single value that the detail sheet takes: the promo while
 * visible, undefined otherwise. A parent can therefore keep the last promo after the sheet was
 * dismissed.
 */
import type { StatusDescriptions } from '@/settings/promotions/history/historyRows';
import { ReferralItemDetailBottomSheet } from '@/settings/promotions/history/ReferralItemDetailBottomSheet';
import type { Promo } from '@/store/user/records';

interface PromoDetailPopupProps {
  isVisible: boolean;
  promoData?: Promo;
  promoStatusDescription: StatusDescriptions;
  onDismiss: () => void;
}

export const PromoDetailPopup = ({
  isVisible,
  promoData,
  promoStatusDescription,
  onDismiss,
}: PromoDetailPopupProps) => (
  <ReferralItemDetailBottomSheet
    promoData={isVisible ? promoData : undefined}
    promoStatusDescription={promoStatusDescription}
    hideInfoModal={onDismiss}
  />
);
