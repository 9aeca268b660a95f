import { View } from 'react-native';

import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { EMPTY_VIEW_TEST_IDS as ids } from './testIds';

interface EmptyViewProps {
  text: string;
  subText: string;
  ctaText: string;
  onPrimaryCtaPress: () => void;
}

export function EmptyView({ text, subText, ctaText, onPrimaryCtaPress }: EmptyViewProps) {
  const styles = useStyles();
  return (
    <View testID={ids.EMPTY_VIEW_CONTAINER} style={styles.block}>
      <ZUIIcon
        source={GraphUp}
        size={48}
        color="neutralOutlineVariant"
        testID={ids.EMPTY_VIEW_ICON}
      />
      <TextView variant="Headline-Regular-Sm" testID={ids.EMPTY_VIEW_TEXT} style={styles.text}>
        {text}
      </TextView>
      <TextView
        variant="Body-Regular-Md"
        color="B03"
        testID={ids.EMPTY_VIEW_SUBTEXT}
        style={styles.subText}
      >
        {subText}
      </TextView>
      <View style={styles.button}>
        <ZelButton
          size="large"
          type="primary"
          variant="primary"
          testID={ids.EMPTY_VIEW_BUTTON}
          onPress={onPrimaryCtaPress}
        >
          {ctaText}
        </ZelButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { alignItems: 'center', paddingHorizontal: spacing.s4, paddingTop: spacing.s8 },
  text: { marginTop: spacing.s4, textAlign: 'center' },
  subText: { marginTop: spacing.s1, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s6 },
}));
