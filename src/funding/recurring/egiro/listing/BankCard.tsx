import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { selectBankListMapping } from '@/app/init/store/selectors';
import { Clock } from '@/forms-charts/icons/Clock';
import { ShieldCheckFilled } from '@/forms-charts/icons/ShieldCheckFilled';
import {
  getEgiroAccountTitle,
  getEgiroBankIcon,
} from '@/funding/recurring/egiro/bankAccountLabels';
import { bankLogo } from '@/funding/recurring/egiro/bankLogo';
import { useEgiroMandatePolling } from '@/funding/recurring/egiro/useEgiroMandatePolling';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { EgiroExpiryStatus } from '@/funding/recurring/store/egiroStatuses';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ChoiceCard } from './ChoiceCard';
import { bankListingTestIds as ids } from './testIds';

export interface BankCardProps {
  item: EgiroBankAccount;
  handleLinkedBankClick: (mandateId: string) => void;
  selectedEgiroBankMandateId?: string;
  showExpiryMessage?: boolean;
}

const marks = {
  linking: { source: Clock, color: 'systemWarningWarning' },
  verified: { source: ShieldCheckFilled, color: 'systemPositivePositive' },
  unverified: { source: ShieldCheckFilled, color: 'materialOutline' },
} as const;

const CRITICAL: EgiroExpiryStatus[] = [EgiroExpiryStatus.Expired, EgiroExpiryStatus.ExpiringSoon];

export function BankCard({
  item,
  handleLinkedBankClick,
  selectedEgiroBankMandateId,
  showExpiryMessage,
}: BankCardProps) {
  const styles = useStyles();
  const { account_states } = useTranslations().eGiro;
  const logos = useAppSelector(selectBankListMapping);
  useRefreshOnceDecided(item);

  const title = getEgiroAccountTitle(item);
  const verification = item.isVerified ? 'verified' : 'unverified';
  const state = item.isLinkingPending ? 'linking' : verification;
  const expiry = showExpiryMessage ? item.expiryMessage : '';
  const isCritical = CRITICAL.includes(item.expiryStatus);
  return (
    <ChoiceCard
      icon={bankLogo(getEgiroBankIcon(logos, item))}
      aria-label={[title, account_states[state], expiry].filter(Boolean).join(', ')}
      isSelected={selectedEgiroBankMandateId === item.mandateId}
      onPress={() => handleLinkedBankClick(item.mandateId)}
      testID={ids.LINKED_BANK_CARD}
      checkboxTestID={ids.CHECKBOX}
    >
      <View style={styles.titleRow}>
        <TextView variant="Title-Regular-Sm" style={styles.title} testID={ids.LINKED_BANK_TITLE}>
          {title}
        </TextView>
        <ZUIIcon {...marks[state]} size={16} testID={ids.VERIFIED_ICON} />
      </View>
      {!!expiry && (
        <TextView
          variant="Label-Regular-Lg"
          color={isCritical ? 'systemCriticalCritical' : 'materialOnSurfaceVariant'}
        >
          {expiry}
        </TextView>
      )}
    </ChoiceCard>
  );
}

/** An account that is being linked moves to the linked ones, or goes, by itself. */
export function useRefreshOnceDecided({ mandateId, isLinkingPending }: EgiroBankAccount) {
  const dispatch = useAppDispatch();
  const { startPolling } = useEgiroMandatePolling();
  const watch = useEffectEvent((id: string) => {
    const refresh = () => dispatch(fetchEgiroMandateBanks());
    startPolling({ mandateId: id, onSuccess: refresh, onInactiveMandate: refresh });
  });
  useEffect(() => {
    if (mandateId && isLinkingPending) watch(mandateId);
  }, [mandateId, isLinkingPending]);
}

const useStyles = makeStyles(({ spacing }) => ({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { flexShrink: 1 },
}));
