/*
 * Asks for confirmation before a bundle is deleted and acts on the outcome. Confirming dispatches
 * the deletion through the submit hook, whose answer takes one of three paths: success shows a
 * toast and leaves the page, a refusal closes the sheet and shows the message, and an unknown
 * outcome leaves without a toast. While the request runs, the sheet shows a loader and can't be
 * dismissed.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { deleteBundle } from '@/trade/baskets-stories/store/bundlesThunks';
import { showToast } from '@/ui/feedback/showToast';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface DeleteBundleSheetProps {
  basketIdentifier: string;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Asks, deletes the bundle and leaves its page. */
export function DeleteBundleSheet({
  basketIdentifier,
  isVisible,
  onDismiss,
}: DeleteBundleSheetProps) {
  const { spacing } = useTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().smart_basket_details_screen.delete_basket_modal;
  // One flag drives both the loader on the button and the lock on cancelling.
  const { submit, isSubmitting } = useSubmit();

  // Closes the sheet before going back, so that it isn't left open over the previous page.
  const leave = () => {
    onDismiss();
    navigation.goBack();
  };
  const confirm = () =>
    submit<void>((done, failed) => dispatch(deleteBundle(basketIdentifier, done, failed)), {
      lookAt: 'bundles',
      staysBusy: true,
      onDone: () => {
        showToast(texts.bundle_deleted_text, { type: 'success', showInfoIcon: true });
        leave();
      },
      // The page stays open here, as a refused deletion leaves the bundle in place and the
      // customer can try again.
      onRefused: (message) => {
        onDismiss();
        showToast(message, { type: 'error', showInfoIcon: true });
      },
      // The bundle may be gone, and the list behind this page will tell.
      onUnknown: leave,
    });
  // A deletion under way can't be called off.
  const cancel = isSubmitting ? undefined : onDismiss;

  return (
    <ChoiceSheet
      isVisible={isVisible}
      onDismiss={cancel}
      label={texts.caption}
      primaryText={texts.delete_cta}
      primaryButtonType="critical"
      showPrimaryBtnLoader={isSubmitting}
      onPrimaryPress={confirm}
      secondaryText={texts.cancel_cta}
      onSecondaryPress={cancel}
    >
      <TextView role="heading" variant="Title-Bolder-Lg">
        {texts.caption}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={{ marginVertical: spacing.s2 }}>
        {texts.description_text}
      </TextView>
    </ChoiceSheet>
  );
}
