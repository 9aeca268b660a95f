import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { NoInternetDrawing } from '@/assets/vectors/NoInternetDrawing';
import { useTranslations } from '@/localisation/context';
import {
  type AnalyticsEventTuple,
  logAnalytics,
  logAnalyticsScreenView,
} from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useAppDispatch } from '@/store/hooks';
import { hideLoaderAction } from '@/store/ui/slice';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ExitHandler } from './ExitHandler';

const TRY_AGAIN_CLICK: AnalyticsEventTuple = [
  'no_connection_button_clicks',
  'try_again_click',
  [{ name: 'Label1', desc: 'Success' }],
  'Retry click',
  'Retry button clicked successfully',
];

/** Covers whatever was open until the phone is online again and the customer says so. */
export function NoInternetScreen() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  useEffect(() => {
    logAnalyticsScreenView('No internet connection');
    // A loader would cover the button.
    dispatch(hideLoaderAction());
  }, [dispatch]);

  const tryAgain = () => {
    if (networkStatus.getNetworkStatus()) goBack();
    logAnalytics(TRY_AGAIN_CLICK);
  };
  return (
    <>
      <NoInternetBR onTryAgainPress={tryAgain} />
      <ExitHandler />
    </>
  );
}

function NoInternetBR({ onTryAgainPress }: { onTryAgainPress: () => void }) {
  const texts = useTranslations().no_network_br_screen;
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.message}>
        <NoInternetDrawing />
        <ZUITextView variant="Sub2-Semi" role="heading">
          {texts.caption_text}
        </ZUITextView>
        <ZUITextView variant="Sub1-Reg" style={styles.centred}>
          {texts.description_text}
        </ZUITextView>
      </View>
      <ZUIButton size="large" uppercase onPress={onTryAgainPress}>
        {texts.try_again_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, padding: spacing.s4, backgroundColor: colors.G01 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4 },
  centred: { textAlign: 'center' },
}));
