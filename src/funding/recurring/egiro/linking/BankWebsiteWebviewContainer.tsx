import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { useEgiro } from '@/funding/recurring/egiro/EgiroProvider';
import { logAnalytics } from '@/services/analytics/logEvent';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { useAppSelector } from '@/store/hooks';
import { ActHeader } from '@/ui/bars/ActHeader';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { ErrorView } from './ErrorView';
import { InstructionModal } from './InstructionModal';
import { readBankReturn } from './readBankReturn';

export interface BankWebsiteParams {
  uri: string;
  bankName: string;
  entryPoint?: string;
}

export const bankWebsiteWebviewTestIDs = addPackage({ WEBVIEW: 'bank_website_webview' });

const stay = () => true;

/** The bank's own page, until it sends the customer back. */
export function BankWebsiteWebviewContainer({ uri, bankName, entryPoint }: BankWebsiteParams) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { setEgiroPayload } = useEgiro();
  const webAppUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.APP_URL),
  );
  const [isInstructionShown, setInstructionShown] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  // A phone reports each page several times while it loads.
  const hasReturned = useRef(false);

  useBackHandler(stay);
  useEffect(() => {
    logAnalytics(EGIRO_EVENTS.egiroBankConnectionInitiated(entryPoint));
  }, [entryPoint]);

  const cancel = () => {
    navigation.goBack();
    logAnalytics(EGIRO_EVENTS.egiroConnectionCancelClick(entryPoint));
  };
  const watchForReturn = ({ url }: { url: string }) => {
    const answer = readBankReturn(url, webAppUrl ?? '');
    if (!answer || hasReturned.current) return;
    hasReturned.current = true;
    setEgiroPayload(answer);
    navigation.replace(Routes.EGIRO_BANK_REDIRECTION);
  };

  return (
    <View style={styles.page}>
      <ActHeader title={bankName} goBack={cancel} />
      {hasFailed ? (
        <ErrorView onReload={() => setFailed(false)} />
      ) : (
        <WebViewWrapper
          source={{ uri }}
          label={bankName}
          addUatToken={false}
          onNavigationStateChange={watchForReturn}
          onError={() => setFailed(true)}
          onHttpError={({ statusCode }) => setFailed(statusCode >= 400)}
          testID={bankWebsiteWebviewTestIDs.WEBVIEW}
        />
      )}
      <InstructionModal
        isVisible={isInstructionShown}
        setVisible={setInstructionShown}
        bankName={bankName}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.materialSurface },
}));
