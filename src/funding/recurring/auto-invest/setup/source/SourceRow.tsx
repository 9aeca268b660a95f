import { getPortfolioLabels } from '@/app/init/store/selectors';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { IconContainer } from '@/forms-charts/icons/IconContainer';
import { useBankParty } from '@/funding/recurring/auto-invest/parties/useParties';
import { SelectedRow } from '@/funding/recurring/auto-invest/setup/SelectedRow';
import { fromPortfolioTestIDs as ids } from '@/funding/recurring/auto-invest/setup/testIds';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import {
  formatCurrencyAmount,
  formatNumberWithCommas,
  getCurrencySymbol,
} from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { useAppSelector } from '@/store/hooks';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';

interface SourceRowProps {
  account?: EgiroBankAccount;
  source?: PortfolioOption;
  /** Of the cash portfolio that is opened with the instruction */
  newName?: string;
  error?: string;
  onPress?: () => void;
}

/** What pays, and how much it can. */
export function SourceRow({ account, source, newName, ...row }: SourceRowProps) {
  const { strings, defaultCurrency } = useLocale();
  const texts = strings.brand_refresh.auto_invest_screen.setup_section;
  const labels = useAppSelector(getPortfolioLabels);
  const bank = useBankParty(account);
  const common = {
    ...row,
    label: texts.from_label,
    testID: ids.SELECTED_FROM_PORTFOLIO_ITEM,
  };
  if (account) {
    const { maxAmountLimit } = account;
    const amount = getCurrencySymbol(defaultCurrency) + formatNumberWithCommas(maxAmountLimit);
    return (
      <SelectedRow
        {...common}
        icon={bank.icon}
        title={bank.title}
        description={maxAmountLimit ? interpolate(texts.limit_text, { amount }) : undefined}
        tag={
          <ZelBadge
            text={texts.bank_tag}
            style={{ alignSelf: 'center' }}
            testID={ids.BANK_ACCOUNT_TAG}
          />
        }
      />
    );
  }
  if (source) {
    const { value, label, currency, portfolioType, portfolioTransferableAmount } = source;
    const amount = formatCurrencyAmount(portfolioTransferableAmount, currency);
    return (
      <SelectedRow
        {...common}
        icon={<PortfolioIcon id={value} size={36} />}
        title={label || (labels[portfolioType] ?? '')}
        description={amount && interpolate(texts.balance_text, { amount })}
      />
    );
  }
  if (newName !== undefined)
    return (
      <SelectedRow
        {...common}
        icon={<IconContainer icon={CashDollarStack} size={36} iconSize={20} />}
        title={newName}
        description={texts.new_plova_text}
      />
    );
  return <SelectedRow {...common} title={texts.select_source_text} />;
}
