import { Vibration } from 'react-native';

/** Milliseconds; an iPhone knows one length only. */
const PULSE = 10;

/** One short pulse under the finger. */
export const hapticFeedback = () => Vibration.vibrate(PULSE);
