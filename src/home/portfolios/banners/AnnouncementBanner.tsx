import { View } from 'react-native';

import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AnnouncementBannerProps {
  title: string;
  description: string;
  action?: { text: string; onPress: () => void };
  onClose: () => void;
}

/** News that stay until somebody closes them. */
export function AnnouncementBanner({
  title,
  description,
  action,
  onClose,
}: AnnouncementBannerProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <View style={styles.row}>
      <ZUIIcon source={AnnouncementFilled} color="B07" />
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg">{description}</ZUITextView>
        {action && (
          <ZUITextButton containerStyle={styles.action} onPress={action.onPress}>
            {action.text}
          </ZUITextButton>
        )}
      </View>
      <ZUIIconButton
        icon={Cancel}
        size={20}
        iconColor="B01"
        aria-label={general.close_cta}
        style={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: spacing.s2,
    backgroundColor: colors.W01,
  },
  texts: { flex: 1, gap: spacing.s1 },
  action: { alignSelf: 'flex-start', marginTop: spacing.s1 },
  close: { marginTop: -spacing.s1, marginRight: -spacing.s1 },
}));
