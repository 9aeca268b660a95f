import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'delete_modal_container',
  PROCEED_CTA: 'delete_modal_proceed_cta',
  ONDISMISS_CTA: 'delete_modal_dismiss_cta',
});

interface DeleteWatchlistConfirmModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onProceed: () => void;
  watchlistName: string;
  stocksCount: number;
}

export function DeleteWatchlistConfirmModal({
  isVisible,
  onDismiss,
  onProceed,
  watchlistName,
  stocksCount,
}: DeleteWatchlistConfirmModalProps) {
  const styles = useStyles();
  const { watchlist_screen, general } = useActTranslations();
  const texts = watchlist_screen.delete_watchlist_modal;
  const question = stocksCount === 1 ? texts.confirm_one_text : texts.confirm_text;
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={texts.caption} onDismiss={onDismiss}>
      <ZUITextView color="B03">{interpolate(question, { watchlistName, stocksCount })}</ZUITextView>
      <View testID={testIDs.CONTAINER} style={styles.answers}>
        <ZUIButton
          uppercase
          size="medium"
          variant="outlined"
          testID={testIDs.ONDISMISS_CTA}
          containerStyle={styles.answer}
          onPress={() => onDismiss()}
        >
          {general.cancel_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          size="medium"
          testID={testIDs.PROCEED_CTA}
          containerStyle={[styles.answer, styles.delete]}
          onPress={() => onProceed()}
        >
          {texts.delete_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  answers: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s6 },
  answer: { flex: 1 },
  delete: { borderColor: colors.R02, backgroundColor: colors.R02 },
}));
