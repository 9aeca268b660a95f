import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { LinkBankAccountContainer } from './LinkBankAccountContainer';

export function LinkBankAccount() {
  return <LinkBankAccountContainer {...useParams(Routes.LINK_BANK_ACCOUNT)} />;
}
