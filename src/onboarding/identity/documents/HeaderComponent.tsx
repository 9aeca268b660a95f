import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';

import { useFileHints } from './useFileHints';

interface HeaderComponentProps {
  screenTheme?: DocTheme;
  /** Shows the documents that can be used. */
  handlePrimaryCta?: () => void;
  /** False where a field below tells them. */
  showFileHints?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How to take a picture that passes the check. */
export function HeaderComponent({ screenTheme, ...props }: HeaderComponentProps) {
  return (
    <ThemeScope isDark={screenTheme === 'dark'}>
      <Guidance {...props} />
    </ThemeScope>
  );
}

function Guidance({ handlePrimaryCta, showFileHints = true, style }: HeaderComponentProps) {
  const { guide_section: guide } = useTranslations().upload_document_screen;
  const styles = useStyles();
  const hints = useFileHints();
  return (
    <View style={[styles.card, style]}>
      <ZUITextView role="heading" variant="Sub3-Semi" color="B01">
        {guide.caption}
      </ZUITextView>
      <BulletList
        variant="Caption1-Reg"
        lines={showFileHints ? [...guide.points, hints.join(' · ')] : guide.points}
        style={styles.points}
      />
      {handlePrimaryCta && (
        <ZUITextButton
          textVariant="Caption1-Semi"
          containerStyle={styles.action}
          onPress={handlePrimaryCta}
        >
          {guide.list_cta}
        </ZUITextButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s2,
    padding: spacing.s4,
  },
  points: { gap: spacing.s1 },
  action: { alignSelf: 'flex-start' },
}));
