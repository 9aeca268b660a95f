/*
 * Draws a document's title as a pressable text link that opens the document.
 */
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import {
  type DocumentLink,
  useOpenDocument,
} from '@/wealth/information/popup/shared/useOpenDocument';

/** Opens a fund's document in the web view. */
export function TextLink({
  theme = 'light',
  ...link
}: DocumentLink & { theme?: 'light' | 'dark' }) {
  // The rest object holds the link's fields without theme, so the hook gets only what describes
  // the document. alignSelf keeps the pressable area from stretching across the parent.
  const open = useOpenDocument(link);
  return (
    <AnimatedRipple
      role="link"
      aria-label={link.title}
      onPress={open}
      style={{ alignSelf: 'flex-start' }}
    >
      <AppText variant="button3" color={theme === 'dark' ? 'F.3' : 'BT.6'}>
        {link.title}
      </AppText>
    </AnimatedRipple>
  );
}
