import { useTranslations } from '@/localisation/context';
import { ACCREDITED_EVENTS } from '@/onboarding/assessment/accredited-investor/accreditedEvents';
import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';
import type { PhotoPickResult } from '@/platform/pickers';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PermissionError } from '@/shared/documents/PermissionError';
import { SelectDocumentUpload } from '@/shared/documents/SelectDocumentUpload';
import { useOptionSheet } from '@/shared/documents/useOptionSheet';

import { BrowseComponent } from './BrowseComponent';

interface UploadComponentProps {
  browseText?: string;
  moreText: string;
  disabled?: boolean;
  /** With what the camera or the gallery brought; with nothing when the file picker is to open. */
  onSelect: (photos?: PhotoPickResult) => unknown;
  docTheme?: DocTheme;
  onUploadPopupClose?: () => void;
  showText?: boolean;
  remainingDocCount: number;
}

/** Adds documents from the camera, the gallery or the files. */
export function UploadComponent({
  browseText,
  moreText,
  disabled = false,
  onSelect,
  docTheme = 'light',
  onUploadPopupClose,
  showText = false,
  remainingDocCount,
}: UploadComponentProps) {
  const { general } = useTranslations();
  const { open, sheet, permissionPopup } = useOptionSheet();

  const browse = () => {
    logAnalytics(ACCREDITED_EVENTS.uploadDocClickAI());
    open();
  };
  // iOS can't show the file picker over a sheet that is closing.
  const select = async (photos?: PhotoPickResult) => {
    await onSelect(photos);
    sheet.onDismiss();
  };
  const dismiss = () => {
    sheet.onDismiss();
    onUploadPopupClose?.();
  };
  return (
    <>
      <BrowseComponent
        browseText={browseText ?? general.upload_cta}
        moreText={moreText}
        disabled={disabled}
        showText={showText}
        onPress={browse}
      />
      <SelectDocumentUpload
        {...sheet}
        variant="brand"
        docTheme={docTheme}
        imageSelectionLimit={remainingDocCount}
        onSelect={select}
        onDismiss={dismiss}
      />
      <PermissionError {...permissionPopup} />
    </>
  );
}
