/*
 * Draws a share icon and decides at the press what to do: call `onShare` if there is one, else
 * share `message`. With neither, or with an empty message, a press does nothing.
 */
import { useActTranslations } from '@/localisation/context';
import { useShare } from '@/ui/hooks/useShare';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';

import { ic_share } from './ic_share';

interface HeaderShareButtonProps {
  message?: string;
  /** In place of sharing `message`. */
  onShare?: () => unknown;
  color?: string;
  testID?: string;
}

export function HeaderShareButton({ message, onShare, color, testID }: HeaderShareButtonProps) {
  // The icon shows no text, so this translation is its name for screen readers.
  const { share_cta } = useActTranslations().stock_details_screen;
  const share = useShare();
  return (
    <ZUIIconButton
      icon={ic_share}
      iconColor={color}
      iconWidth={22}
      iconHeight={20}
      aria-label={share_cta}
      testID={testID}
      onPress={() => (onShare ? onShare() : message && share(message))}
    />
  );
}
