/*
 * Fetches the agreement's PDF and reports progress through two flags that the pop-up uses to swap
 * its sheet for a loader. Android asks for permission and saves among the downloads with the sheet
 * still in place. iOS saves into the app's documents, lets the notice be read, then opens a
 * preview. Errors of either path end in crash reporting, and both flags are cleared afterwards.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { fileSystem } from '@/platform/fileSystem';
import { captureException, captureMessage } from '@/services/crashReporting';
import { logger } from '@/services/debugLogger';
import { requestDownloadPermissionAndroid } from '@/services/documents';
import { downloadDirectoryPath, downloadFile } from '@/services/fileSystem';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { deviceUtils } from '@/ui/theme/device';

const PERMISSION_TITLE = 'Storage Permission Required';
const PERMISSION_MESSAGE = 'This app needs access to your storage to download File';
/** The notice can be read first; the document then lies over the app. */
const NOTICE_TIME = 3000;
const PREVIEW_TIME = 2000;

/**
 * Takes what follows the last slash: 'files/terms.pdf' gives 'terms.pdf'.
 */
const nameOf = (fileUrl: string) => fileUrl.split('/').at(-1) ?? '';
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

async function download(fileUrl: string, folder: string, onSaved: () => void) {
  const toFile = `${folder}/${nameOf(fileUrl)}`;
  const status = await downloadFile({ fromUrl: fileUrl, toFile });
  // Any status but 200 throws before onSaved, so a failed download is neither announced nor
  // opened.
  if (status !== 200) throw new Error(`The agreement's address answers with status ${status}`);
  onSaved();
  logger.log(`Downloaded ${fileUrl} with status ${status} to ${toFile}`);
  return toFile;
}

/** Saves the client agreement: among the phone's downloads, or on iOS in its document preview. */
export function useAgreementDownload() {
  const { contractUpdate } = useTranslations();
  /** The sheet makes room for the document. */
  const [isOpening, setOpening] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const showNotice = () => ZUIToast.show(contractUpdate.download_text);

  const saveOnAndroid = async (fileUrl: string) => {
    const answer = await requestDownloadPermissionAndroid(PERMISSION_TITLE, PERMISSION_MESSAGE);
    // A refusal ends quietly, without notice or download.
    if (answer !== 'granted') return;
    showNotice();
    // The platform's own download is optional, and where it is absent the file is fetched here.
    // The callback is empty because the notice has already been shown.
    await (fileSystem.downloadPdf?.(fileUrl, nameOf(fileUrl), contractUpdate.download_text) ??
      download(fileUrl, downloadDirectoryPath, () => {}));
  };
  const previewOnIOS = async (fileUrl: string) => {
    setOpening(true);
    setLoading(true);
    const file = await download(fileUrl, fileSystem.documents, showNotice);
    await wait(NOTICE_TIME);
    // The loader goes before the preview opens, while isOpening still holds the sheet back for two
    // more seconds.
    setLoading(false);
    await fileSystem.open(file);
    await wait(PREVIEW_TIME);
  };
  const downloadPdf = async (fileUrl: string | undefined) => {
    // The address is undefined when the client info hasn't brought one for the customer's country.
    if (!fileUrl) {
      captureMessage(
        `ERROR portfolioOverview downloadPdf() Contract file URL is not defined. fileUrl: ${fileUrl}`,
      );
      return;
    }
    try {
      await (deviceUtils.isIOS ? previewOnIOS(fileUrl) : saveOnAndroid(fileUrl));
    } catch (error) {
      captureException(error);
    }
    // Reached after success and failure alike, so an error midway can't leave the loader up or the
    // sheet hidden.
    setLoading(false);
    setOpening(false);
  };
  return { downloadPdf, isOpening, isLoading };
}
