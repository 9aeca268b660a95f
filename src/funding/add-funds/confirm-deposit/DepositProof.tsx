import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { DeleteDocumentPopup } from '@/shared/documents/DeleteDocumentPopup';
import { DocUploadComponent } from '@/shared/documents/DocUploadComponent';
import type { DocUploadHandle, UploadedFile } from '@/shared/documents/useDocUpload';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface DepositProofProps {
  isRequired: boolean;
  onChange: (file: UploadedFile | undefined) => void;
  onUploadingChange: (isUploading: boolean) => void;
}

/** Takes the receipt of a transfer. */
export function DepositProof({ isRequired, onChange, onUploadingChange }: DepositProofProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().confirm_deposit_screen;
  const box = useRef<DocUploadHandle>(null);
  const [isAsking, setAsking] = useState(false);
  const remove = () => {
    setAsking(false);
    box.current?.onDelete();
    onChange(undefined);
  };
  return (
    <View style={{ gap: spacing.s2 }}>
      <DocUploadComponent
        ref={box}
        docName={isRequired ? texts.proof_label : texts.optional_proof_label}
        onSuccessCb={onChange}
        onUploadingChange={onUploadingChange}
        onDeleteDoc={() => setAsking(true)}
      />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.proof_description}
      </ZUITextView>
      <DeleteDocumentPopup isAsking={isAsking} onDelete={remove} onKeep={() => setAsking(false)} />
    </View>
  );
}
