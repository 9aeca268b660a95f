import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { Plus } from '@/forms-charts/icons/Plus';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { BankCard, type BankCardProps } from './BankCard';
import { bankListingTestIds as ids } from './testIds';

interface BankListingProps extends Omit<BankCardProps, 'item'> {
  linkedBankAccounts: readonly EgiroBankAccount[];
  linkingBankAccounts: readonly EgiroBankAccount[];
  showLinkNewAccountCta?: boolean;
  handleLinkBankButtonClick?: () => void;
}

const notice = {
  tone: 'warning',
  layout: 'inline',
  font: 'small',
  icon: Information,
  showFullPrimaryText: true,
} as const;

/** The customer's bank accounts, those that still need something first. */
export function BankListing({
  linkedBankAccounts,
  linkingBankAccounts,
  showLinkNewAccountCta,
  handleLinkBankButtonClick,
  ...card
}: BankListingProps) {
  const styles = useStyles();
  const texts = useTranslations().add_fund_screen_new;
  const unverified = linkedBankAccounts.filter(({ isVerified }) => !isVerified);
  const verified = linkedBankAccounts.filter(({ isVerified }) => isVerified);

  const cardsOf = (accounts: readonly EgiroBankAccount[]) =>
    accounts.length > 0 && (
      <RadioGroup
        aria-label={texts.accounts_label}
        style={styles.column}
        testID={ids.LINKED_BANKS_LIST}
      >
        {accounts.map((item) => (
          <BankCard key={item.mandateId} {...card} item={item} />
        ))}
      </RadioGroup>
    );

  return (
    <View style={styles.column}>
      {linkingBankAccounts.length > 0 && (
        <ZelBanner
          {...notice}
          primaryText={texts.pending_bank_banner_text}
          testID={ids.PENDING_BANK_BANNER}
        />
      )}
      {cardsOf(linkingBankAccounts)}
      {unverified.length > 0 && (
        <ZelBanner
          {...notice}
          primaryText={texts.verify_bank_account_text}
          testID={ids.VERIFY_BANK_BANNER}
        />
      )}
      {cardsOf([...unverified, ...verified])}
      {showLinkNewAccountCta && (
        <ZelButton
          size="large"
          variant="tertiary"
          leftIcon={Plus}
          onPress={handleLinkBankButtonClick}
          testID={ids.LINK_NEW_ACCOUNT_BUTTON}
        >
          {texts.link_new_account_cta}
        </ZelButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing.s2 } }));
