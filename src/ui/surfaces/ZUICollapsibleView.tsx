import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { motion } from '@/ui/theme/tokens';

interface ZUICollapsibleViewProps extends ViewProps {
  expanded: boolean;
  children: ReactNode;
}

const entering = FadeIn.duration(motion.duration.standard);

/** Its children exist only while it is expanded. */
export function ZUICollapsibleView({ expanded, ...rest }: ZUICollapsibleViewProps) {
  return expanded ? <Animated.View entering={entering} {...rest} /> : null;
}

export { ZUICollapsibleView as CollapsibleView };
