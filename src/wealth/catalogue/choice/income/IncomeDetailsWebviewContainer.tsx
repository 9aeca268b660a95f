import { View } from 'react-native';

import { INCOME_DETAILS_URL } from '@/constants/links';
import { useTranslations } from '@/localisation/context';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { Loader } from '@/ui/feedback/Loader';

const testIDs = {
  WEBVIEW: 'income_details_webview',
  LOADER: 'income_details_webview_loader',
};

export function IncomeDetailsWebviewContainer() {
  const { screen_caption } = useTranslations().income_details_screen;
  return (
    <View style={{ flex: 1 }}>
      <WebViewWrapper
        source={{ uri: INCOME_DETAILS_URL }}
        label={screen_caption}
        mediaPlaybackRequiresUserAction
        testID={testIDs.WEBVIEW}
        renderLoading={() => <Loader withOverlay testID={testIDs.LOADER} />}
      />
    </View>
  );
}
