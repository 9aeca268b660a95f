import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** The heading over what the customer has, with room for a choice beside it. */
export function InvestmentsHead({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const { investments_title } = useTranslations().brand_refresh.homepage_screen;
  return (
    <View style={styles.row}>
      <ZUITextView role="heading" variant="Sub2-Semi">
        {investments_title}
      </ZUITextView>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    marginTop: spacing.s6,
    marginBottom: spacing.s3,
    marginHorizontal: spacing.s4,
  },
}));
