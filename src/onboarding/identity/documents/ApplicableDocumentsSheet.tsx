import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import type { DocumentGroup } from './documentLists';
import { testIds } from './testIds';

interface ApplicableDocumentsSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  docsList: readonly DocumentGroup[];
  showInfoText?: boolean;
}

export function ApplicableDocumentsSheet({
  docsList,
  showInfoText,
  ...sheet
}: ApplicableDocumentsSheetProps) {
  const { doc_to_use_modal: texts } = useTranslations().upload_document_screen;
  const { spacing } = useTheme();
  return (
    <ZUIBottomSheetModal
      {...sheet}
      propagateSwipe
      title={texts.title_text}
      testID={testIds.DOC_TO_USE_SHEET}
    >
      <ScrollView contentContainerStyle={{ gap: spacing.s5, paddingTop: spacing.s3 }}>
        {docsList.map(({ heading, docList }) => (
          <View key={heading} style={{ gap: spacing.s2 }}>
            <ZUITextView role="heading" variant="Sub3-Semi" color="B01">
              {heading}
            </ZUITextView>
            <BulletList variant="Body2-Reg" color="B01" lines={docList} />
          </View>
        ))}
        {showInfoText && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {texts.info_text}
          </ZUITextView>
        )}
      </ScrollView>
    </ZUIBottomSheetModal>
  );
}
