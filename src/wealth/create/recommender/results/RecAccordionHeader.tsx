/*
 * Draws the title bar of an accordion section, with a caret that tells whether the section is
 * open. It handles no presses and keeps no state: the accordion around it owns both and passes
 * `isOpened` in.
 */
import { View } from 'react-native';

import { CaretUpHeavy } from '@/forms-charts/icons/CaretUpHeavy';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';

/**
 * Both ids are the same for every header, so a list of sections yields several matches.
 */
const testIds = addPackage({
  CONTAINER: 'recAccordionHeaderContainer',
  TITLE: 'recAccordionTitle',
});

interface RecAccordionHeaderProps {
  theme?: Look;
  isOpened: boolean;
  title: string;
}

/**
 * The caret icon points up by itself, which stands for an open section. When closed, the `turned`
 * style rotates it by 180 degrees to point down; when open, the style is `false`, which React
 * Native ignores.
 */
export function RecAccordionHeader({ theme, isOpened, title }: RecAccordionHeaderProps) {
  const isDark = theme === 'dark';
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  return (
    <ThemeScope isDark={isDark}>
      <View testID={testIds.CONTAINER} style={styles.row}>
        <RecText variant="subtitle3" testID={testIds.TITLE} style={styles.title}>
          {title}
        </RecText>
        <View style={!isOpened && styles.turned}>
          <ZUIIcon source={CaretUpHeavy} size={10} color="B07" />
        </View>
      </View>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s4,
    borderBottomWidth: 1,
    borderColor: colors.B05,
  },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
}));
