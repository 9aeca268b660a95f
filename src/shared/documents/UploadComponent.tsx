/*
 * Shows the box of one document while it waits for a file, uploads it or has it. The owner drives
 * this through `uploadState`; the callbacks merely report what the customer wants, and nothing
 * here moves to another state by itself. Waiting brings the option sheet and the popup about the
 * camera, uploading brings the question whether to stop.
 */
import { useTranslations } from '@/localisation/context';
import { ZUIFileUploadButton } from '@/ui/fields/ZUIFileUploadButton';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';

import { PermissionError } from './PermissionError';
import { PopupQuestion } from './PopupQuestion';
import { SelectDocumentUpload } from './SelectDocumentUpload';
import { getSizeText, UPLOAD_STATES, type UploadBoxProps } from './uploadBox';
import { useOptionSheet } from './useOptionSheet';

export interface UploadComponentProps extends UploadBoxProps {
  /** The option sheet was dismissed. */
  onUploadPopupClose?: () => void;
  buttonVariant?: 'contained' | 'outlined';
}

/** The box of one document in the newer design. */
export function UploadComponent(props: UploadComponentProps) {
  const { uploadState, buttonVariant, fileName, fileSize, readonly, onPreview, onDelete } = props;
  if (uploadState === UPLOAD_STATES.UPLOADING) return <Uploading {...props} />;
  // A missing `uploadState` counts as waiting for a file too.
  if (uploadState !== UPLOAD_STATES.UPLOADED) return <Browse {...props} />;
  return (
    <ZUIFileUploadButton
      status="uploaded"
      buttonVariant={buttonVariant}
      fileNameText={fileName}
      flieSizeText={getSizeText(fileSize)}
      showDeleteBtn={!readonly}
      onBtnPress={onPreview}
      onDelete={onDelete}
    />
  );
}

/**
 * `useOptionSheet` links the sheet and the popup, while a choice goes straight to the owner. Once
 * the owner sets `uploadState` to uploading, this component is unmounted and takes the open sheet
 * with it.
 */
function Browse({
  buttonVariant,
  browseText,
  disabled,
  docTheme,
  onSelect,
  onUploadPopupClose,
}: UploadComponentProps) {
  const { open, sheet, permissionPopup } = useOptionSheet(onUploadPopupClose);
  return (
    <>
      <ZUIFileUploadButton
        status="browse"
        buttonVariant={buttonVariant}
        browseText={browseText}
        disabled={disabled}
        onBtnPress={open}
      />
      <SelectDocumentUpload {...sheet} variant="brand" docTheme={docTheme} onSelect={onSelect} />
      <PermissionError {...permissionPopup} />
    </>
  );
}

/**
 * Tapping cancel just opens the question, and the upload goes on behind it. If it finishes in the
 * meantime, this component is unmounted and the question disappears unanswered.
 */
function Uploading({ buttonVariant, progress, abortUploading }: UploadComponentProps) {
  const { upload_document_screen: texts } = useTranslations();
  const [isAsking, ask, close] = useBooleanState();
  return (
    <>
      <ZUIFileUploadButton
        status="uploading"
        buttonVariant={buttonVariant}
        progress={progress}
        onUploadCancel={ask}
      />
      <ChoicePopup
        isVisible={isAsking}
        primaryText={texts.stop_cta}
        onPrimaryPress={() => {
          // Closing is needed as well: if the owner stays in the uploading state for a while, the
          // question would otherwise remain on the screen.
          abortUploading?.();
          close();
        }}
        secondaryText={texts.back_cta}
        onSecondaryPress={close}
        onDismiss={close}
      >
        <PopupQuestion>{texts.cancel_uploading_text}</PopupQuestion>
      </ChoicePopup>
    </>
  );
}
