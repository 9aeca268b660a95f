import { ZUIButton } from '@/ui/press/ZUIButton';

import { useDocumentsToDo } from './useDocumentsToDo';

/** The way to what waiting money waits for. */
export function DocumentsButton() {
  const { isDue, ctaText, open } = useDocumentsToDo();
  return (
    isDue && (
      <ZUIButton size="small" variant="outlined" onPress={open}>
        {ctaText}
      </ZUIButton>
    )
  );
}
