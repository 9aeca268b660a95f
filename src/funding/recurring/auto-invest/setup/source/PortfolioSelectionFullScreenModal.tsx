import { ScrollView, View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import type { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';
import { fromPortfolioTestIDs as ids } from '@/funding/recurring/auto-invest/setup/testIds';
import type { useMandateBanks } from '@/funding/recurring/egiro/funding/useMandateBanks';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelAppBar } from '@/ui/bars/ZelAppBar';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { AddFundsAutoInvest } from './AddFundsAutoInvest';
import type { getPaymentMethods } from './getPaymentMethods';
import type { SourceListProps } from './SourceListProps';

interface PortfolioSelectionFullScreenModalProps extends SourceListProps {
  isVisible: boolean;
  methods: ReturnType<typeof getPaymentMethods>;
  selectedMethod: PaymentMethod;
  banks: ReturnType<typeof useMandateBanks>;
  onDismiss: () => void;
}

/** Where the customer chooses what pays. */
export function PortfolioSelectionFullScreenModal({
  isVisible,
  banks,
  onDismiss,
  ...choice
}: PortfolioSelectionFullScreenModalProps) {
  const styles = useStyles();
  const { general, brand_refresh } = useTranslations();
  const texts = brand_refresh.auto_invest_screen.setup_section;
  const hasBank = choice.methods.some(({ badgeText }) => badgeText);
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={texts.source_title}
      showStatusBar={false}
      onHardwareBackPress={onDismiss}
    >
      <View style={styles.page}>
        <ZelAppBar title={texts.source_title} onBackPress={onDismiss} />
        <ScrollView contentContainerStyle={styles.body}>
          {hasBank && (
            <View testID={ids.COACHMARK_CONTAINER}>
              <ZelBanner
                tone="primary"
                layout="inline"
                font="small"
                icon={Information}
                primaryText={texts.coach_mark_text}
              />
            </View>
          )}
          <AddFundsAutoInvest {...choice} />
          {banks.hasFailed && <LoadFailed compact onRetry={banks.retry} />}
        </ScrollView>
        <ActionBar>
          <ZelButton
            size="large"
            containerStyle={styles.action}
            disabled={choice.selectedId === undefined}
            testID={ids.NEXT_CTA}
            onPress={onDismiss}
          >
            {general.next_cta}
          </ZelButton>
        </ActionBar>
      </View>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.materialContainerLow },
  body: { gap: spacing.s4, padding: spacing.s4 },
  action: { flex: 1 },
}));
