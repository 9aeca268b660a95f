import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useEgiro } from '@/funding/recurring/egiro/EgiroProvider';
import {
  getEgiroBanks,
  getEgiroLinkedBankAccounts,
  getEgiroLinkingBankAccounts,
} from '@/funding/recurring/store/egiroSelectors';
import { EgiroExpiryStatus } from '@/funding/recurring/store/egiroStatuses';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZelButton } from '@/ui/press/ZelButton';

import { Notice } from './Notice';

/** Why nothing can be collected from the bank account that pays, and the way to link it again. */
export function LinkBanner({ instruction }: { instruction: StandingInstruction }) {
  const { navigate } = useAppNavigation();
  const { reset } = useEgiro();
  const { brand_refresh, mandate_pending_screen, add_egiro_fund_screen } = useTranslations();
  const texts = brand_refresh.auto_invest_screen.details_section;
  const isPayer = (account: { bankAccountNumber?: string }) =>
    account.bankAccountNumber === String(instruction.fromPortfolio.id);
  const account = useAppSelector(getEgiroLinkedBankAccounts).find(isPayer);
  const bank = useAppSelector(getEgiroBanks).find((one) => one.bankName === account?.bankName);
  const isBeingRenewed = useAppSelector(getEgiroLinkingBankAccounts).some(isPayer);

  if (account?.expiryStatus === EgiroExpiryStatus.Expired)
    return isBeingRenewed ? (
      <Notice isWarning text={mandate_pending_screen.title} />
    ) : (
      <Notice isWarning text={texts.expired_link_text}>
        {bank && (
          <ZelButton
            size="small"
            variant="secondary"
            onPress={() => {
              // It ends at the bank accounts, whatever was begun before.
              reset();
              navigate(Routes.LINK_BANK_ACCOUNT, { bankCode: bank.bankCode });
            }}
          >
            {texts.link_again_cta}
          </ZelButton>
        )}
      </Notice>
    );
  const limit = account?.maxAmountLimit;
  if (!limit || Number(instruction.amount) <= limit) return null;
  const value = formatNumberWithCommas(limit);
  return (
    <Notice isWarning text={interpolate(add_egiro_fund_screen.errors.max_amount, { value })} />
  );
}
