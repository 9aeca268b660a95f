import type { StyleProp, ViewStyle } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { ZelBanner } from '@/ui/feedback/ZelBanner';

import { useDocumentsToDo } from './useDocumentsToDo';

interface DocumentsNoticeProps {
  /** What it means here, where the money doesn't wait. */
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where money is paid in or waits: none is invested while documents are missing. */
export function DocumentsNotice({ text, style }: DocumentsNoticeProps) {
  const texts = useTranslations().brand_refresh.homepage_screen.documents_card;
  const { isDue, ctaText, open } = useDocumentsToDo();
  if (!isDue) return null;
  return (
    <ZelBanner
      tone="warning"
      icon={Information}
      showFullPrimaryText
      primaryText={text ?? texts.funds_wait_text}
      primaryButtonText={ctaText}
      onPrimaryButtonPress={open}
      containerStyle={style}
    />
  );
}
