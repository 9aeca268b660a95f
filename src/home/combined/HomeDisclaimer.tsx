import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  DISCLAIMER_BUTTON: 'disclaimer_button',
  DESCRIPTION_TEXT: 'description_text',
});

/** How the figures above it are to be read. */
export function HomeDisclaimer() {
  const { colors, spacing } = useTheme();
  const { general, brand_refresh } = useTranslations();
  const [isOpen, open, close] = useBooleanState();
  const [isDocumentOpen, openDocument, closeDocument] = useBooleanState();
  const address = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.HOME_DISCLAIMER),
  );
  return (
    <>
      <ZUITextButton
        textVariant="Caption1-Reg"
        labelStyle={{ color: colors.B03 }}
        containerStyle={{ alignSelf: 'center', marginTop: spacing.s6, marginBottom: spacing.s8 }}
        testID={testIDs.DISCLAIMER_BUTTON}
        onPress={open}
      >
        {general.disclaimer_text}
      </ZUITextButton>
      <ZUIBottomSheetModal isVisible={isOpen} title={general.disclaimer_text} onDismiss={close}>
        <ZUITextView variant="Body2-Reg" testID={testIDs.DESCRIPTION_TEXT}>
          <Interpolate
            str={brand_refresh.homepage_screen.disclaimer_description_text}
            components={{
              Link: (
                <ZUITextView
                  variant="Body2-Reg"
                  color="B07"
                  suppressHighlighting
                  onPress={() => {
                    openDocument();
                    close();
                  }}
                />
              ),
            }}
          />
        </ZUITextView>
      </ZUIBottomSheetModal>
      <PdfPopup
        title={general.disclaimer_text}
        isVisible={isDocumentOpen}
        uri={address}
        onDismiss={closeDocument}
      />
    </>
  );
}
