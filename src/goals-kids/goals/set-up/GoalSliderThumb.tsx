/** The thumb of the goal's sliders. */
export { DotSliderThumb as GoalSliderThumb } from '@/ui/controls/DotSliderThumb';
