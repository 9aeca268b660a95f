import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type DocumentLink, useOpenDocument } from './useOpenDocument';

/** Opens a fund's document in the web view. */
export function TextLink(link: DocumentLink) {
  const styles = useStyles();
  const open = useOpenDocument(link);
  return (
    <ZUITouchableRipple role="link" aria-label={link.title} onPress={open} style={styles.link}>
      <ZUITextView variant="Caption2-Semi" color="B07">
        {link.title}
      </ZUITextView>
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  link: { alignSelf: 'flex-start', borderBottomWidth: 1, borderBottomColor: colors.B07 },
}));
