/*
 * Takes a photo from its path to a record on the server and tells the screen how far it has come.
 * The stage goes from `scanning` to `uploading`; a photo that isn't the last is then put into the
 * store and `onDone` follows at once. The last one goes through `sending` and `sent`, and `onDone`
 * waits until the success has been shown. A failure or a stop leads back to `scanning`.
 */
import { useEffect, useRef, useState } from 'react';

import { step, useSubmit } from '@/app/product/useSubmit';
import { StepKeys } from '@/constants/stepKeys';
import { useTranslations } from '@/localisation/context';
import type { KycDocument } from '@/onboarding/identity/upload/kycDocuments';
import { captureException } from '@/services/crashReporting';
import { bytesToSize } from '@/services/files';
import { type FileStat, getStat } from '@/services/fileSystem';
import { getUploadRefusal, uploadFile } from '@/shared/documents/uploadFile';
import { useAppDispatch } from '@/store/hooks';
import { fetchUserInfoData, refreshAfterChange } from '@/store/user/accountThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { selectDocuments } from '@/store/user/onboardingSelectors';
import { updateKycIdentityDocuments } from '@/store/user/slice';
import { useTimeout } from '@/ui/hooks/useTimeout';

/** How long the success shows, in milliseconds. */
const SUCCESS_TIME = 3000;

interface PhotoUpload {
  /** What the photo shows. */
  subject: Pick<KycDocument, 'side' | 'type'>;
  isLast: boolean;
  onDone: () => void;
}

/**
 * Puts back the scheme that the camera cut off. A failure resolves to undefined, so the caller
 * needs no catch.
 */
const readFile = (path: string) =>
  new Promise<FileStat | undefined>(
    (resolve) => void getStat(`file://${path}`, resolve, () => resolve(undefined)),
  );

/** Uploads one photo and records it. The last one of a road takes all records to the server. */
export function usePhotoUpload({ subject, isLast, onDone }: PhotoUpload) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().select_identity_verification_screen;
  const { submitSteps } = useSubmit();
  const [stage, setStage] = useState<'scanning' | 'uploading' | 'sending' | 'sent'>('scanning');
  const [progress, setProgress] = useState(0);
  const [error, setError] = useState('');
  const running = useRef<AbortController>(undefined);
  // Leaving the screen stops the upload, and the aborted signal keeps a late answer from recording
  // anything.
  useEffect(() => () => running.current?.abort(), []);

  const goOn = () => {
    setStage('scanning');
    onDone();
  };
  // The time is set only in `sent`; `goOn` leaves that stage again, so it runs once for each
  // success.
  useTimeout(goOn, stage === 'sent' ? SUCCESS_TIME : undefined);

  const fail = (message?: string) => {
    setStage('scanning');
    // `||` also replaces an empty message, which would otherwise look like no error.
    setError(message || texts.upload_failed_text);
  };

  function sendData(url: string, name: string, size: number) {
    const record = { url, name, size: bytesToSize(size), deleted: false, ...subject };
    if (!isLast) {
      dispatch(updateKycIdentityDocuments(record));
      return goOn();
    }
    // Read from the store at this moment, as the upload took time since the last render. The new
    // record is only added to the body, so after a refusal a second try doesn't send the refused
    // photo along.
    const held = dispatch((_, getState) => selectDocuments(getState()))?.identity ?? [];
    const body = {
      documents: { identity: [...held, record] },
      currentStep: StepKeys.IDENTITY_VERIFICATION,
    };
    setStage('sending');
    submitSteps(
      () =>
        step<unknown>((done, failed) =>
          dispatch(patchUpdateKycDetails(body, done, failed, { showLoader: false })),
        ),
      {
        lookAt: null,
        onRefused: fail,
        onDone: () => {
          setStage('sent');
          // The last step may have opened a portfolio.
          dispatch(refreshAfterChange({ showLoader: false }));
          // The home asks for the photos until it has heard that they are there.
          dispatch(fetchUserInfoData());
        },
      },
    );
  }

  async function handleSubmit(path: string) {
    // At most one upload counts: a new one aborts the one before it.
    running.current?.abort();
    running.current = new AbortController();
    const { signal } = running.current;
    setStage('uploading');
    setProgress(0);
    setError('');
    const stat = await readFile(path);
    // Checked after each wait, because the customer may have stopped or left in the meantime.
    if (signal.aborted) return;
    if (!stat) return fail();
    // Keeps what follows the last slash or backslash: `/cache/front.jpg` gives `front.jpg`.
    const name = path.replace(/^.*[/\\]/, '');
    const file = { name, uri: stat.path, size: stat.size, type: 'image/jpeg' };
    // The failure handler stands beside the success handler, not after it, so an error thrown in
    // `sendData` isn't taken for a broken upload.
    await uploadFile(dispatch, file, { signal, onProgress: setProgress }).then(
      (url) => signal.aborted || sendData(url, name, file.size),
      (failure: unknown) => {
        // Stopping makes the upload fail too, which is neither reported nor shown.
        if (signal.aborted) return;
        captureException(failure);
        fail(getUploadRefusal(failure));
      },
    );
  }

  /** Once the records are on their way there is nothing left to stop. */
  function cancel() {
    // In `sending` the request is already out, and aborting here wouldn't take it back.
    if (stage !== 'uploading') return;
    running.current?.abort();
    setStage('scanning');
  }

  return { stage, progress, error, clearError: () => setError(''), handleSubmit, cancel };
}
