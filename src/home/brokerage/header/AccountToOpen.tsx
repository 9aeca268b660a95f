import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { AccountNudge } from './AccountNudge';

/** In place of what only holders of a brokerage account can use. */
export function AccountToOpen() {
  const { spacing } = useTheme();
  const { title_text } = useActTranslations().home_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={title_text}>
      <View style={{ marginTop: spacing.s4 }}>
        <AccountNudge />
      </View>
    </AnimatedBarWrapper>
  );
}
