import {
  type NavigationProp,
  NavigationContext,
  type ParamListBase,
} from '@react-navigation/native';
import { type Ref, use } from 'react';
import { AccessibilityInfo, Platform, type Role, type Text, TextInput } from 'react-native';

/** Milliseconds until a new page has slid in. Before that, Android doesn't let a screen reader at it. */
const ARRIVED = 500;

let isReaderOn = false;
/** The pages whose name has been read, by their routes. */
const read = new Set<string | undefined>();

/** The tabs are one page: whoever presses one stays on it. */
function findPage(navigation: NavigationProp<ParamListBase>): string | undefined {
  const { type, routes, index } = navigation.getState();
  const parent = type === 'tab' && navigation.getParent();
  return parent ? findPage(parent) : routes[index]?.key;
}

/** Of a new page, Android's screen reader is led to the first heading. */
export function useHeading(role?: Role) {
  const navigation = role === 'heading' ? use(NavigationContext) : undefined;
  if (!navigation) return undefined;
  const ref: Ref<Text> = (heading) => {
    if (!isReaderOn || !heading || !navigation.isFocused()) return undefined;
    const page = findPage(navigation);
    const timer = setTimeout(() => {
      if (read.has(page) || !navigation.isFocused()) return;
      read.add(page);
      // A field that has the focus is read already.
      if (!TextInput.State.currentlyFocusedInput())
        AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
    }, ARRIVED);
    return () => clearTimeout(timer);
  };
  return { ref };
}

/** iPhones read a new page by themselves. */
export function followPages() {
  if (Platform.OS !== 'android') return undefined;
  const follow = (isOn: boolean) => {
    isReaderOn = isOn;
  };
  void AccessibilityInfo.isScreenReaderEnabled().then(follow);
  const listener = AccessibilityInfo.addEventListener('screenReaderChanged', follow);
  return () => listener.remove();
}
