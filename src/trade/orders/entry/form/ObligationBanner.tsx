import { SecurityTypeEnum } from '@/constants/trade';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';

import type { OrderSheetProps } from './orderForm';

/** Says what the customer takes on, and what is set aside for it. Most orders have nothing of that. */
export function ObligationBanner({
  security,
  values,
}: Pick<OrderSheetProps, 'security' | 'values'>) {
  if (security.securityType === SecurityTypeEnum.BASKET || !security.getObligation) return null;
  return (
    <ZUIBanner
      showInfoIcon
      type="warning"
      textVariant="Caption1-Reg"
      text={security.getObligation(values.quantity)}
    />
  );
}
