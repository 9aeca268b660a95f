import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NotificationContentProps {
  text: string;
  onPress: () => void;
}

/** The newest notification, and the way to all of them. */
export function NotificationContent({ text, onPress }: NotificationContentProps) {
  const styles = useStyles();
  const { view_all_cta } = useTranslations().brand_refresh.homepage_screen;
  return (
    <View style={styles.content}>
      <ZUIIcon source={Information} size={20} color="B07" />
      <View style={styles.texts}>
        <ZUITextView variant="Caption1-Semi">{text}</ZUITextView>
        <ZUITextButton
          upperCase
          textVariant="Label4-Wide"
          hitSlop={10}
          containerStyle={styles.link}
          onPress={onPress}
        >
          {view_all_cta}
        </ZUITextButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flex: 1, flexDirection: 'row', gap: spacing.s3 },
  texts: { flex: 1 },
  link: { alignSelf: 'flex-start', marginTop: spacing.s1 },
}));
