import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';

interface HeadingProps {
  /** Gives its name, unless there is a title. */
  portfolioType?: string;
  title?: string;
  children?: ReactNode;
}

/** The name at the top of a summary, and what is said under it. */
export function Heading({ portfolioType = '', title, children }: HeadingProps) {
  const { name } = useAppSelector((state) => getPortfolioNameAndIconByType(state, portfolioType));
  const text = title ?? name;
  return (
    <View style={{ gap: spacing.s3, marginBottom: spacing.s4 }}>
      {Boolean(text) && (
        <ZUITextView role="heading" variant="Price4-Reg">
          {text}
        </ZUITextView>
      )}
      {children}
    </View>
  );
}
