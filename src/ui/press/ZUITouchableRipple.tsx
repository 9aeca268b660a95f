export { AnimatedRipple as ZUITouchableRipple } from './AnimatedRipple';
