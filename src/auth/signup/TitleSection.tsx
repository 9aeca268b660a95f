import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { withBlank } from '@/localisation/text';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** The heading of the sign-up, with its last word in italics. */
export function TitleSection() {
  const { sign_up_screen: texts } = useTranslations();
  const styles = useStyles();
  return (
    <View>
      <ZUITextView role="heading" variant="Headline-Regular-Lg">
        {withBlank(texts.invest_in_future_text)}
        <ZUITextView variant="Headline-Regular-Lg" style={styles.today}>
          {texts.today_text}
        </ZUITextView>
      </ZUITextView>
      {texts.description_text !== '' && (
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.description}>
          {texts.description_text}
        </ZUITextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  today: { fontStyle: 'italic' },
  description: { marginTop: spacing.s2 },
}));
