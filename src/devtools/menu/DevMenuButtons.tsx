/*
 * Renders a row with the menu's button and a shortcut to the test login, and nothing at all in
 * store builds. The shortcut calls the handler that the parent gave, or else navigates by itself.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { DEV_ROUTES } from '@/constants/routes';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

/**
 * Separate from the menu's own ids, because this shortcut and the menu's "UAT login" entry are
 * different buttons.
 */
const testIds = addPackage({ UAT_LOGIN_CTA: 'UAT_LOGIN_CTA' });

interface DevMenuButtonsProps {
  /** In place of opening the test login. */
  onUatLogin?: () => void;
}

/** The developer's row of the login screen. */
export function DevMenuButtons({ onUatLogin }: DevMenuButtonsProps) {
  const { navigate } = useAppNavigation();
  // Stands after the hook, so that hooks run in the same order on every render.
  if (IS_BUILD_FOR_STORE) return null;
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' }}>
      <DevMenuButton variant="textButton" />
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        testID={testIds.UAT_LOGIN_CTA}
        style={{ paddingVertical: 12 }}
        onPress={onUatLogin ?? (() => navigate(DEV_ROUTES.UAT_LOGIN))}
      >
        <ZUITextView variant="Body2-Reg">UAT Login</ZUITextView>
      </AnimatedRipple>
    </View>
  );
}
