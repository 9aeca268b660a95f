import { createDrawing } from '@/assets/vectors/createDrawing';
import { MAX_WATCHLISTS_LIMIT } from '@/constants/limits';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { NoticeSheet } from '@/trade/security/components/NoticeSheet';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({
  CONTAINER: 'limit_modal_container',
  CAPTION: 'limit_modal_caption',
  ERROR_TEXT: 'limit_modal_error_text',
  SUBMIT_CTA: 'limit_modal_submit_cta',
});

/** A pile of lists. */
const WatchlistsLimit = createDrawing(
  [138, 58, 18],
  [
    ['M78 54h44a6 6 0 0 1 6 6v20H72V60a6 6 0 0 1 6-6z', 'B08'],
    ['M71 64h58a6 6 0 0 1 6 6v20H65V70a6 6 0 0 1 6-6z', 'primaryOnContainer'],
    [
      'M64 74h72a6 6 0 0 1 6 6v54a6 6 0 0 1-6 6H64a6 6 0 0 1-6-6V80a6 6 0 0 1 6-6z',
      'primaryPrimary',
    ],
    ['M72 92h1M84 92h44M72 107h1M84 107h44M72 122h1M84 122h28', 'primaryContainerLow', 5],
  ],
);

interface WatchlistLimitModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** The button was pressed; the sheet is dismissed afterwards. */
  onSubmit?: () => void;
  testID?: string;
}

export function WatchlistLimitModal({
  isVisible,
  onDismiss,
  onSubmit,
  testID = testIds.CONTAINER,
}: WatchlistLimitModalProps) {
  const texts = useActTranslations().watchlist_screen.watchlist_limit_modal;
  return (
    <NoticeSheet
      isVisible={isVisible}
      picture={<WatchlistsLimit width={160} />}
      title={texts.modal_caption}
      description={interpolate(texts.error_text, { count: MAX_WATCHLISTS_LIMIT })}
      buttonText={texts.okay_cta}
      testID={testID}
      testIDs={{
        title: testIds.CAPTION,
        description: testIds.ERROR_TEXT,
        button: testIds.SUBMIT_CTA,
      }}
      onDismiss={onDismiss}
      onButtonPress={() => {
        onSubmit?.();
        onDismiss();
      }}
    />
  );
}
