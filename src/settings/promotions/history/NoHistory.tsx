/*
 * Centres the voucher picture above the text for an empty history. ReferralHistoryContainerV2
 * shows it for its dark look without a test ID, and EmptyUserHistoryComponent shows it on a dark
 * theme with one.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { empty_promo as noHistory } from '@/settings/promotions/promoPictures';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Where managed portfolios have no code to show. */
export function NoHistory({ testID }: { testID?: string }) {
  const styles = useStyles();
  const { no_code_text } = useTranslations().referral_history_screen;
  return (
    <View testID={testID} style={styles.page}>
      <ZUIIcon source={noHistory} width={260} height={180} />
      <ZUITextView style={styles.text}>{no_code_text}</ZUITextView>
    </View>
  );
}

/**
 * `flex: 1` fills the parent's height; without it justifyContent would have no spare room to
 * centre in.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    padding: spacing.s6,
  },
  text: { textAlign: 'center' },
}));
