import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { pickers } from '@/platform/pickers';
import { captureException } from '@/services/crashReporting';
import { checkCameraPermission } from '@/shared/documents/photoSources';

/** Asks once, and notices when the camera has been allowed in the phone's settings. Undefined while it asks. */
export function useCameraPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    void checkCameraPermission().then((answer) => setAllowed(answer === 'granted'));
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      pickers
        .getCameraPermission()
        .then((permission) => permission === 'granted' && setAllowed(true), captureException);
    });
    return () => subscription.remove();
  }, []);
  return isAllowed;
}
