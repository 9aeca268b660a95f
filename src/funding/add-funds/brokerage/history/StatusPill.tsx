import { TransferStatusEnum } from '@/constants/transfers';
import { useTranslations } from '@/localisation/context';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';

import { testIds } from './testIds';

export function StatusPill({ status }: { status: string }) {
  const texts = useTranslations().brand_refresh.transaction_history_screen;
  if (status === TransferStatusEnum.PENDING)
    return <ZelBadge tone="secondary" text={texts.pending_status_text} testID={testIds.STATUS} />;
  if (status === TransferStatusEnum.COMPLETED)
    return <ZelBadge tone="positive" text={texts.completed_status_text} testID={testIds.STATUS} />;
  return null;
}
