/*
 * Draws the PayNow hint as a box with a pointer on its top edge, a text with bold parts and a
 * button. It can't close itself: onGotIt tells the owner, which has to hide it.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { BoldedText } from './BoldedText';

const testIds = addPackage({
  container: 'add_fund_paynow_coach_container',
  gotItBtn: 'add_fund_paynow_coach_got_it_btn',
});

export function PayNowCoachMarkContent({ onGotIt }: { onGotIt: () => void }) {
  const styles = useStyles();
  const texts = useTranslations().add_fund_method_screen.paynow;
  return (
    <View role="note" testID={testIds.container} style={styles.box}>
      <View style={styles.pointer} />
      <BoldedText text={texts.coach_text} />
      <ZUIButton
        uppercase
        variant="outlined"
        size="small"
        testID={testIds.gotItBtn}
        containerStyle={styles.button}
        onPress={onGotIt}
      >
        {texts.got_it_cta}
      </ZUIButton>
    </View>
  );
}

/**
 * The pointer is an 18 by 18 square turned by 45 degrees and centred on the top edge by top -9, so
 * half of it shows as a triangle. Its colour must stay that of the box, or the lower half would
 * show.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  pointer: {
    position: 'absolute',
    top: -9,
    right: 45,
    width: 18,
    height: 18,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.G03,
  },
  button: { alignSelf: 'flex-start' },
}));
