import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';
import { TextButton } from '@/ui/press/TextButton';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import {
  CombinedDocumentForm,
  type DocumentFormProps,
  type FormLinksProps,
} from './CombinedDocumentForm';
import { UPLOAD_DOCUMENT_EVENTS } from './documentEvents';
import { useDocumentsShown } from './useDocumentsShown';

/** The document form of every region, in the older design. */
export function UploadDocument(props: DocumentFormProps) {
  const isBrokerage = useAppSelector(selectCurrentProduct) === ProductEnum.ACTIVE_TRADING;
  useDocumentsShown(UPLOAD_DOCUMENT_EVENTS.screenLoad);
  return (
    <CombinedDocumentForm
      {...props}
      design="older"
      Links={Links}
      hasUploadLaterLink={isBrokerage}
    />
  );
}

function Links({ onShowList, onUploadLater }: FormLinksProps) {
  const { upload_document_screen: texts } = useTranslations();
  const { colors, isDark } = useTheme();
  if (!onShowList && !onUploadLater) return null;
  return (
    <View style={{ marginTop: spacing.xxxxl, gap: spacing.m }}>
      {onShowList && (
        <TextButton
          fullWidth
          underlined
          textVariant="button1"
          color={colors.B07}
          onPress={onShowList}
        >
          {texts.list_applicable_doc_text}
        </TextButton>
      )}
      {onUploadLater && (
        <TextButton
          fullWidth
          textVariant="button1"
          color={isDark ? colors.B03 : 'B.3'}
          onPress={onUploadLater}
        >
          {texts.skip_later_text}
        </TextButton>
      )}
    </View>
  );
}
