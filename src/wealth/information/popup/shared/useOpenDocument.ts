import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { APP_BASE_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';

export interface DocumentLink {
  title: string;
  /** A full address, or a path on our site. */
  url: string;
  /** Closes the pop-up, which would cover the document. */
  onDismiss?: () => void;
}

/** What a press on a document's link does, in both designs. */
export function useOpenDocument({ title, url, onDismiss }: DocumentLink) {
  const navigation = useAppNavigation();
  return () => {
    onDismiss?.();
    const webViewUrl = url.startsWith('http') ? url : APP_BASE_URL + url;
    navigation.navigate(Routes.WEBVIEW, { title, webViewUrl });
  };
}
