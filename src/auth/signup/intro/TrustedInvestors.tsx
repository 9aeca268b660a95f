import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill as users } from '@/forms-charts/icons/phosphor/users-three';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'trusted_investors_container',
  TEXT: 'trusted_investors_text',
});

const Users = createIcon(users, phosphor);

/** How many others invest with Ovra. */
export function TrustedInvestors() {
  const { trusted_investor_text: text } = useTranslations().welcome_screen;
  const styles = useStyles();
  return (
    <View testID={testIds.CONTAINER} style={styles.badge}>
      <ZUIIcon source={Users} size={24} color="B02" />
      <ZUITextView variant="Sub3-Semi" color="B02" testID={testIds.TEXT} style={styles.text}>
        {text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  badge: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  text: { flexShrink: 1 },
}));
