import { brNavigate } from '@/app/links/brNavigate';
import { isGotoLink } from '@/app/links/linkFunctions';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';

/** Follows the link of a notice from the server: to one of the app's screens, or to a web page. */
export function useOpenNudgeLink() {
  const { navigate } = useAppNavigation();
  return (link: string, title: string) => {
    if (isGotoLink(link)) brNavigate(link);
    else navigate(Routes.WEBVIEW, { webViewUrl: link, title, isBlogUrl: true });
  };
}
