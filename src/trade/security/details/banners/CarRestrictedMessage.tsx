import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useActTranslations } from '@/localisation/context';
import { withBlank } from '@/localisation/text';
import { testIDs } from '@/trade/security/details/testIDs';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export function CarRestrictedMessage({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { stock_details_screen, general } = useActTranslations();
  return (
    <View testID={testIDs.MESSAGE_CONTAINER} style={styles.box}>
      <ZUIIcon source={Information} size={16} color="B03" />
      <ZUITextView variant="Caption1-Reg" style={styles.text}>
        {withBlank(stock_details_screen.car_issue.car_error_text)}
        <ZUITextView role="link" variant="Caption1-Semi" color="B07" onPress={onPress}>
          {general.learn_more_cta}
        </ZUITextView>
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  text: { flex: 1 },
}));
