import { randomUUID } from 'expo-crypto';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { toSizeText } from '@/onboarding/identity/upload/kycDocuments';
import type { PhotoPickResult, PickedFile } from '@/platform/pickers';
import { DocUploadComponent } from '@/shared/documents/DocUploadComponent';
import {
  PickMultipleDocuments,
  SelectMultipleDocumentsUpload,
} from '@/shared/documents/fileChecks';
import type { UploadedFile } from '@/shared/documents/useDocUpload';
import type { UploadedDocument } from '@/store/user/records';
import { showToast } from '@/ui/feedback/showToast';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

import { UploadComponent } from './UploadComponent';

export const MAX_DOCUMENTS = 10;

export interface MultiDocUploadHandle {
  /** The finished uploads, in the order in which they were added. */
  getUploadedDocValues: () => UploadedDocument[];
}

interface MultiDocUploadProps {
  ref: Ref<MultiDocUploadHandle>;
  /** Ready means that there are documents, and all of them have arrived. */
  onReadyChange: (isReady: boolean) => void;
}

interface Entry {
  id: string;
  file: PickedFile;
  uploaded?: UploadedDocument;
}

const showToastMessage = (text: string) => showToast(text, { type: 'error' });

/** A list of documents, each of which uploads as soon as it is added. */
export function MultiDocUploadComponent({ ref, onReadyChange }: MultiDocUploadProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().brand_refresh.accredited_screen.document_upload_screen;
  const [entries, setEntries] = useState<Entry[]>([]);
  const isUploading = entries.some(({ uploaded }) => !uploaded);
  const isReady = entries.length > 0 && !isUploading;
  const remainingDocCount = MAX_DOCUMENTS - entries.length;

  useEffect(() => onReadyChange(isReady), [isReady, onReadyChange]);
  useImperativeHandle(ref, () => ({
    getUploadedDocValues: () => entries.flatMap(({ uploaded }) => uploaded ?? []),
  }));

  const add = (files: PickedFile[]) => {
    const added = files.map((file) => ({ id: randomUUID(), file }));
    setEntries((all) => [...all, ...added].slice(0, MAX_DOCUMENTS));
  };
  const remove = (id: string) => setEntries((all) => all.filter((entry) => entry.id !== id));
  const finish = (id: string, { docFile, fileName, fileSize }: UploadedFile) => {
    const uploaded = { url: docFile, name: fileName, size: toSizeText(fileSize), deleted: false };
    setEntries((all) => all.map((entry) => (entry.id === id ? { ...entry, uploaded } : entry)));
  };
  const pick = (selectDocResponse?: PhotoPickResult) =>
    selectDocResponse
      ? SelectMultipleDocumentsUpload({ selectDocResponse, onSuccess: add, showToastMessage })
      : PickMultipleDocuments({
          docLimit: MAX_DOCUMENTS,
          alreadyUploadedDocNumber: entries.length,
          maxDocErrorMessage: interpolate(texts.limit_text, { limit: MAX_DOCUMENTS }),
          onSuccess: add,
          showToastMessage,
        });

  return (
    <View style={{ gap: spacing.s2 }}>
      {entries.map(({ id, file }) => (
        <DocUploadComponent
          key={id}
          initialDocToUpload={file}
          onSuccessCb={(uploaded) => finish(id, uploaded)}
          onError={() => remove(id)}
          onAbortUpload={() => remove(id)}
          onDeleteDoc={() => remove(id)}
        />
      ))}
      {isUploading && (
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
          {texts.wait_text}
        </TextView>
      )}
      <UploadComponent
        browseText={texts.browse_text}
        moreText={texts.more_text}
        showText={entries.length > 0}
        remainingDocCount={remainingDocCount}
        disabled={remainingDocCount === 0}
        onSelect={pick}
      />
    </View>
  );
}
