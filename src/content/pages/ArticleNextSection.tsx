import { View } from 'react-native';

import type { ContentWidget } from '@/content/store/slice';
import { MirelComponent } from '@/content/widgets/MirelComponent';
import { useTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ArticleNextSectionProps {
  data?: ContentWidget | null;
  onPress?: () => void;
}

/** What to read after an article. */
export function ArticleNextSection({ data, onPress }: ArticleNextSectionProps) {
  const styles = useStyles();
  const { next_caption } = useTranslations().knowledge_screen;
  if (!data) return null;
  return (
    <View>
      <ZUIDivider />
      <ZUITextView role="heading" variant="Sub3-Semi" style={styles.heading}>
        {next_caption}
      </ZUITextView>
      <View style={styles.item}>
        <MirelComponent isInNextSection data={data} showStatus={false} onPress={onPress} />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: { marginTop: spacing.s3, paddingHorizontal: spacing.s4 },
  item: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 },
}));
