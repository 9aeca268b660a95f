import { useTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';

import { ApplicableDocumentsSheet } from './ApplicableDocumentsSheet';
import type { DocumentGroup } from './documentLists';
import { FormLink } from './FormLink';
import { testIds } from './testIds';

interface DocsListProps {
  docsList?: readonly DocumentGroup[];
  onClick?: () => void;
  showInfoText?: boolean;
}

/** The button that shows which documents can be used. */
export function DocsList({ docsList = [], onClick, showInfoText = true }: DocsListProps) {
  const { upload_document_screen: texts } = useTranslations();
  const [isOpen, open, close] = useBooleanState();
  if (docsList.length === 0) return null;
  return (
    <>
      <FormLink
        testID={testIds.DOC_TO_USE_BUTTON}
        onPress={() => {
          onClick?.();
          open();
        }}
      >
        {texts.documents_to_use_cta}
      </FormLink>
      <ApplicableDocumentsSheet
        isVisible={isOpen}
        onDismiss={close}
        docsList={docsList}
        showInfoText={showInfoText}
      />
    </>
  );
}
