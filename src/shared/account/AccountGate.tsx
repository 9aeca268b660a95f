import { type ReactNode, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { useAccountData } from './useAccountData';

/** Around what a home says of the account: to the app, somebody whose data didn't load looks like a newcomer. */
export function AccountGate({ children }: { children: ReactNode }) {
  const { account_text } = useTranslations().load_failed;
  const { isKnown, hasFailed, retry } = useAccountData();
  const [wasRetried, setRetried] = useState(false);
  if (hasFailed)
    return (
      <LoadFailed
        message={account_text}
        onRetry={() => {
          setRetried(true);
          retry();
        }}
      />
    );
  return wasRetried && !isKnown ? <Loader style={{ minHeight: 400 }} /> : children;
}
