import { Share } from 'react-native';

import type { ShareText } from './share.types';

/** Opens the phone's share sheet. */
export const shareText: ShareText = (message, onError) =>
  Share.share({ message }).then(
    ({ action }) => (action === Share.dismissedAction ? 'dismissed' : 'shared'),
    (error: unknown) => {
      onError?.(error);
      return 'failed';
    },
  );
