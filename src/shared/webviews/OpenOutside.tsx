import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** Many sites don't let themselves be shown inside another page, and a browser doesn't say which. */
export function OpenOutside({ url }: { url: string }) {
  const styles = useStyles();
  const { open_outside_cta } = useTranslations().web_page;
  return (
    <View style={styles.row}>
      <ZUITextButton textVariant="Label3-Wide" onPress={() => openURL(url)}>
        {open_outside_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    alignItems: 'flex-end',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    backgroundColor: colors.W02,
  },
}));
