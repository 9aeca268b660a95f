import { useTranslations } from '@/localisation/context';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useTheme } from '@/ui/theme/useTheme';

import {
  CombinedDocumentForm,
  type DocumentFormProps,
  type FormLinksProps,
} from './CombinedDocumentForm';
import { FormLink } from './FormLink';
import { testIds } from './testIds';

/** Singapore's form for identity and residence, in the newer design. */
export function UploadDocumentContainer(props: DocumentFormProps) {
  const [isUnified] = useUnifiedOnboarding();
  return (
    <CombinedDocumentForm {...props} design="newer" Links={Links} hasUploadLaterLink={!isUnified} />
  );
}

function Links({ onShowList, onUploadLater }: FormLinksProps) {
  const { upload_document_screen: texts } = useTranslations();
  const { spacing } = useTheme();
  return (
    <>
      {onShowList && (
        <FormLink
          testID={testIds.DOC_TO_USE_BUTTON}
          containerStyle={{ marginTop: spacing.s10 }}
          onPress={onShowList}
        >
          {texts.documents_to_use_cta}
        </FormLink>
      )}
      {onUploadLater && (
        <FormLink type="dark" testID={testIds.UPLOAD_LATER_BUTTON} onPress={onUploadLater}>
          {texts.upload_later_cta}
        </FormLink>
      )}
    </>
  );
}
