import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { standingInstructionTestIDs as ids } from './testIds';

/** Under the portfolios that can receive money: the way to one more. */
export function NewPortfolioLink({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const texts = useTranslations().recurring_transfer_form;
  return (
    <View style={styles.footer}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.new_portfolio_caption}
      </ZUITextView>
      <ZUITextButton type="dark" testID={ids.SELECT_PORTFOLIO} onPress={onPress}>
        <Interpolate
          str={texts.new_portfolio_text}
          components={{ Link: <ZUITextView variant="Sub3-Semi" color="B07" /> }}
        />
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  footer: { alignItems: 'center', gap: spacing.s1, marginTop: spacing.s4 },
}));
