import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** One short pulse under the finger. A phone without it stays still. */
export const hapticFeedback = () => {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
};
