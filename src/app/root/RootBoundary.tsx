import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

import { ErrorBoundaryWrapper } from '@/app/errors/ErrorBoundaryWrapper';
import { getInitDetails } from '@/app/init/getInitDetails';
import { useLocale } from '@/localisation/context';
import { saveClientInfoDetails } from '@/services/device/clientInfoSlice';
import { useAppDispatch } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';

/** Catches what fails outside every screen, where there is no navigator left to lead anywhere. */
export function RootBoundary({ children }: PropsWithChildren) {
  return (
    <ErrorBoundaryWrapper renderFallback={(resetError) => <StartAgain onStarted={resetError} />}>
      {children}
    </ErrorBoundaryWrapper>
  );
}

function StartAgain({ onStarted }: { onStarted: () => void }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { appLanguage, appCountry } = useLocale();
  const [isStarting, setStarting] = useState(false);

  // What the last start has stored may be the cause, and would be the same after a reload.
  const start = async () => {
    setStarting(true);
    dispatch(saveClientInfoDetails({}));
    await dispatch(getInitDetails({ appLocale: `${appLanguage}-${appCountry}` }));
    onStarted();
  };
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      {isStarting ? <Loader /> : <LoadFailed onRetry={() => void start()} />}
    </View>
  );
}
