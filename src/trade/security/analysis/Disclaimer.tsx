import { useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { Information } from '@/forms-charts/icons/Information';
import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'disclaimer_container',
  TOP_SECTION: 'top_section',
  DESCRIPTION: 'description',
});

interface DisclaimerProps {
  /** Called when the text opens, so that the page can bring it into sight. */
  expandClick?: () => void;
  testID?: string;
}

/** The small print under the analysts' figures. */
export function Disclaimer({ expandClick, testID = testIDs.CONTAINER }: DisclaimerProps) {
  const styles = useStyles();
  const texts = useActTranslations().stock_details_screen.disclaimer_section;
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => {
    setExpanded(!isExpanded);
    if (!isExpanded) expandClick?.();
  };
  return (
    <View testID={testID}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        showRipple={false}
        scaleOnPress={false}
        throttleTime={0}
        testID={testIDs.TOP_SECTION}
        style={styles.header}
        onPress={toggle}
      >
        <ZUIIcon source={Information} size={16} color="B03" />
        <ZUITextView variant="Caption1-Semi" color="B03" style={styles.caption}>
          {texts.disclaimer_caption}
        </ZUITextView>
        <ZUIIcon source={isExpanded ? CaretUp : CaretDown} size={16} color="B07" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded}>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.DESCRIPTION}>
          {texts.description_text}
        </ZUITextView>
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: spacing.s11 },
  caption: { flex: 1 },
}));
