import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AccountDetailsAccordionProps {
  title: string;
  children: ReactNode;
}

export function AccountDetailsAccordion({ title, children }: AccountDetailsAccordionProps) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.box}>
      <AnimatedRipple
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        showRipple={false}
        scaleOnPress={false}
        throttleTime={0}
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
      >
        <ZUITextView variant="Sub3-Semi" color="B01" style={styles.title}>
          {title}
        </ZUITextView>
        <ZUIIcon source={CaretDown} size={16} color="B07" style={isOpen && styles.turned} />
      </AnimatedRipple>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    marginTop: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
}));
