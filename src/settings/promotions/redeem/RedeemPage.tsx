/*
 * Lays out the redeem screen for both containers: the voucher field, the history of codes under it
 * and a footer that the caller supplies. The state of the field comes in as an entry, while the
 * page fetches the history through its own hook. Field and history don't wait for each other, so a
 * code can be typed while the history loads or after it failed.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslations } from '@/localisation/context';
import { useReferralHistory } from '@/settings/promotions/history/useReferralHistory';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { RedeemCardInput } from './RedeemCardInput';
import { RedemtpionSection } from './RedemptionSection';
import type { RedeemEntry } from './useRedeem';

interface RedeemPageProps {
  entry: RedeemEntry;
  /**
   * Passed on to every card. Left undefined, it falls back to the card's own default, which is
   * clickable.
   */
  isClickable?: boolean;
  footer: ReactNode;
}

/** The field for a code over the codes so far. */
export function RedeemPage({ entry, isClickable, footer }: RedeemPageProps) {
  // The footer adds 16 to this inset, so its button keeps a distance from the edge on devices that
  // have no inset at the bottom.
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const { title_text } = useTranslations().brand_refresh.redeem_screen;
  // The loader, the failure with its retry and the list are shown independently. Codes that are
  // already known therefore stay in view during a reload or after a failed one.
  const { promoHistoryData, isLoading, hasFailed, retry } = useReferralHistory();
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={styles.page}
    >
      <AnimatedBarWrapper
        showBackButton
        product={null}
        title={title_text}
        contentContainerStyle={styles.content}
      >
        <View style={styles.sections}>
          <RedeemCardInput
            value={entry.typed}
            error={{ isError: entry.error !== '', errorMessage: entry.error }}
            codeAppliedSuccess={entry.isApplied}
            reward={entry.reward}
            onChangeText={entry.change}
          />
          {isLoading && <Loader />}
          {hasFailed && <LoadFailed compact onRetry={retry} />}
          <RedemtpionSection promoData={promoHistoryData} isClickable={isClickable} />
        </View>
      </AnimatedBarWrapper>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{footer}</View>
    </KeyboardAvoidingView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { paddingHorizontal: spacing.s4 },
  sections: { gap: spacing.s6, paddingTop: spacing.s4, paddingBottom: spacing.s6 },
  footer: { padding: spacing.s4, borderTopWidth: 1, borderColor: colors.B06 },
}));
