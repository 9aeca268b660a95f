export {
  AnimatedRipple as TouchableRipple,
  AnimatedRipple as ZUITouchableRipple,
} from './AnimatedRipple';
