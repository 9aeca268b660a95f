import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say this after what it is saying now. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
