import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { srsTagTestIDs } from './srsTestIds';

/** Marks a portfolio or a bank account that holds retirement savings. */
export function SRSTag() {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <View style={styles.tag} testID={srsTagTestIDs.SRS_TAG}>
      <ZUITextView variant="Label4-Wide" color="W02">
        {general.srs_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  tag: { paddingHorizontal: spacing.s1, borderRadius: 2, backgroundColor: colors.B08 },
}));
