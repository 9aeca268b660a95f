import type { SliderThumbProps } from '@/ui/controls/BaseSlider';
import { DotSliderThumb } from '@/ui/controls/DotSliderThumb';
import { makeStyles } from '@/ui/theme/useTheme';

export const UcitsSliderThumb = (thumb: SliderThumbProps) => (
  <DotSliderThumb {...thumb} style={useStyles().thumb} />
);

const useStyles = makeStyles(({ colors }) => ({
  thumb: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderColor: colors.B06,
    boxShadow: '0 4px 4px #235dd133',
  },
}));
