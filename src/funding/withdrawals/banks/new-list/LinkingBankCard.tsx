import { selectBankListMapping } from '@/app/init/store/selectors';
import { getEgiroBankIcon } from '@/funding/recurring/egiro/bankAccountLabels';
import { useRefreshOnceDecided } from '@/funding/recurring/egiro/listing/BankCard';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { useAppSelector } from '@/store/hooks';

import { BankCard } from './BankCard';
import { bankListTestIDs as ids } from './testIds';

/** An account whose bank hasn't decided yet. It moves to the others, or goes, by itself. */
export function LinkingBankCard({ account }: { account: EgiroBankAccount }) {
  useRefreshOnceDecided(account);
  const logos = useAppSelector(selectBankListMapping);
  return (
    <BankCard
      bankName={account.bankName}
      logoUrl={getEgiroBankIcon(logos, account)}
      isVerified={false}
      mandate={account}
      testID={ids.BANK_CARD}
    />
  );
}
