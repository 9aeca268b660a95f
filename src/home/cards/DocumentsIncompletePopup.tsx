import { useTranslations } from '@/localisation/context';
import { useDocumentsToDo } from '@/shared/onboarding/useDocumentsToDo';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  TITLE: 'warning_header_text',
  DESCRIPTION: 'warning_subtext',
  CLOSE_BUTTON: 'close_cta',
});

interface DocumentsIncompletePopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  testID?: string;
}

/** Says why nothing can be invested yet. */
export function DocumentsIncompletePopup({
  isVisible,
  onDismiss,
  testID,
}: DocumentsIncompletePopupProps) {
  const { spacing } = useTheme();
  const { general, brand_refresh } = useTranslations();
  const texts = brand_refresh.homepage_screen.documents_incomplete_modal;
  const { ctaText, open } = useDocumentsToDo();
  const upload = () => {
    onDismiss();
    open();
  };
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={texts.caption}
      testID={testID}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B01" testID={testIDs.DESCRIPTION}>
        {texts.description}
      </ZUITextView>
      <ZUIButton uppercase containerStyle={{ marginTop: spacing.s6 }} onPress={upload}>
        {ctaText}
      </ZUIButton>
      <ZUIButton
        uppercase
        variant="outlined"
        testID={testIDs.CLOSE_BUTTON}
        containerStyle={{ marginTop: spacing.s3 }}
        onPress={onDismiss}
      >
        {general.close_cta}
      </ZUIButton>
    </ZUIBottomSheet>
  );
}
