import { View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** For a brokerage customer who has never paid in, also while the application is reviewed. */
export function AtFundingNudge({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  const { registration_screen, general } = useTranslations();
  return (
    <View style={styles.row}>
      <ZUITextView variant="Body2-Reg" color="B01" style={styles.text}>
        <Interpolate
          str={registration_screen.add_funds_text}
          components={{ highlight: <ZUITextView variant="Sub3-Semi" color="B01" /> }}
        />
      </ZUITextView>
      <ZUIIconButton
        icon={Cancel}
        size={16}
        iconColor="B03"
        aria-label={general.close_cta}
        onPress={onClose}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 60,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s3,
    borderRadius: 4,
    backgroundColor: colors.primaryContainerLow,
  },
  text: { flex: 1 },
}));
