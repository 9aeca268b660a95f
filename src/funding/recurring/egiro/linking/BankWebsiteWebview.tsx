import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { BankWebsiteWebviewContainer } from './BankWebsiteWebviewContainer';

export function BankWebsiteWebview() {
  return <BankWebsiteWebviewContainer {...useParams(Routes.BANK_WEBSITE_WEBVIEW)} />;
}
