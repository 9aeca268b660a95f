/*
 * Draws a button that opens the developer menu by dispatching to the store, and nothing at all
 * where SHOW_NETWORK_CALLS is off. The exported component makes that choice and hands its props
 * on; the inner one picks its content by variant and handles the press.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { SHOW_NETWORK_CALLS } from '@/constants/build';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/network';
import { useAppDispatch } from '@/store/hooks';
import { setDevMenuVisibility } from '@/store/ui/slice';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { DEV_MENU_BTN_TEST_ID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { AnimatedRipple } from './AnimatedRipple';

interface DevMenuButtonProps {
  variant?: 'iconButton' | 'transparentButton' | 'textButton';
  style?: StyleProp<ViewStyle>;
}

const Network = createIcon(regular, phosphor);

/**
 * Built once, when the module loads, so these elements can't depend on props or on the theme;
 * hence the fixed sizes and colours.
 */
const contents = {
  iconButton: <ZUIIcon source={Network} size={25} />,
  transparentButton: (
    <View
      style={{ width: 50, height: 50, borderRadius: 25, borderWidth: 1, borderColor: '#aaa' }}
    />
  ),
  textButton: (
    <ZUITextView variant="Sub3-Semi" style={{ color: '#aa5626' }}>
      Dev Menu
    </ZUITextView>
  ),
};

function OpenDevMenu({ variant = 'iconButton', style }: DevMenuButtonProps) {
  const dispatch = useAppDispatch();
  return (
    <AnimatedRipple
      role="button"
      aria-label="Dev Menu"
      testID={DEV_MENU_BTN_TEST_ID}
      showRipple={false}
      style={style}
      onPress={() => dispatch(setDevMenuVisibility(true))}
    >
      {contents[variant]}
    </AnimatedRipple>
  );
}

/**
 * The flag is checked outside the component that calls useAppDispatch, so no hook stands behind a
 * condition.
 */
export function DevMenuButton(props: DevMenuButtonProps) {
  return SHOW_NETWORK_CALLS ? <OpenDevMenu {...props} /> : null;
}
