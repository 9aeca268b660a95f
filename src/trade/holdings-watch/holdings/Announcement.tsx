import { View } from 'react-native';

import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/** A company's notice to its holders, such as a split. */
export function Announcement({ title, description }: { title: string; description: string }) {
  const styles = useStyles();
  return (
    <View testID={testIds.ANNOUNCEMENT_CONTAINER} style={styles.announcement}>
      <ZUIIcon source={AnnouncementFilled} size={16} color="G04" />
      <View style={styles.news}>
        <ZUITextView variant="Caption1-Semi" testID={testIds.TITLE}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.DESCRIPTION}>
          {description}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  announcement: {
    flexDirection: 'row',
    gap: spacing.s2,
    marginBottom: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  news: { flex: 1 },
}));
