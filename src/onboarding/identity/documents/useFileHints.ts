import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';

/** Which files can be uploaded. */
export function useFileHints() {
  const { upload_document_screen: texts } = useTranslations();
  return [
    texts.supported_file_formats_text,
    interpolate(texts.max_file_size_text, { size: '30MB' }),
  ];
}
