import { type NavigationAction, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { describeLink } from '@/app/links/linkFunctions';
import { captureMessage } from '@/services/crashReporting';
import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';

interface LinkViewProps extends Partial<AnimatedRippleProps> {
  /** A path inside the app, such as "/dashboard/guides/1". */
  to?: string;
  /** Takes the place of the path. */
  action?: NavigationAction;
  /** Runs first, whether or not the link leads anywhere. */
  onViewPress?: () => void;
  children?: ReactNode;
}

/** Follows a link of the server when it is pressed. It never leaves the app. */
export function LinkView({ to = '', action, onViewPress, children, ...rest }: LinkViewProps) {
  const navigation = useNavigation();
  const follow = () => {
    onViewPress?.();
    try {
      if (action) navigation.dispatch(action);
      else if (to.startsWith('/')) DeepLinkService.linkTo(to);
      else throw new Error('The link is no path of the app');
    } catch {
      captureMessage(`ERROR LinkView navigation failed, url: ${describeLink(to)}`);
    }
  };
  return (
    <AnimatedRipple
      hitSlop={16}
      onPress={follow}
      role="link"
      aria-label={undefined}
      {...rest}
      accessible={false}
    >
      {children}
    </AnimatedRipple>
  );
}
