/*
 * Folds a longer text away under a pressable title. One boolean in local state drives the caret's
 * rotation, the expanded state told to screen readers and the collapsible body, so the three
 * change together on each press. The state belongs to the mounted component, so a remount starts
 * folded again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Fine print that folds out. */
export function Disclaimer({ title, description }: { title: string; description: string }) {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  // The press handler flips the value of the current render. While folded, the style expression
  // yields false, which React Native ignores, so the caret keeps its unrotated form.
  return (
    <View>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        showRipple={false}
        scaleOnPress={false}
        throttleTime={0}
        style={styles.header}
        onPress={() => setExpanded(!isExpanded)}
      >
        <View style={isExpanded && styles.turned}>
          <ZUIIcon source={CaretDownHeavy} size={11} color="B03" />
        </View>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {title}
        </ZUITextView>
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s2,
  },
  turned: { transform: [{ rotate: '180deg' }] },
}));
