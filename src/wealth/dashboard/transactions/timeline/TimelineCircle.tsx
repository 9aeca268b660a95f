import { View } from 'react-native';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  TIMELINE_CIRCLE: 'timeline_circle',
  CHECK_ICON: 'check_icon',
  PROGRESS_LINE: 'progress_line',
  CIRCLE: 'circle',
});

const SIZE = 16;
const WHITE = getColor('N.1');

interface TimelineCircleProps {
  /** Of the whole step: the line reaches the next one's circle. */
  lineHeight: number;
  lineWidth?: number;
  lineColor?: string;
  circleColor?: string;
  iconColor?: string;
  fillColor?: string;
  showCheckIcon?: boolean;
  showProgressLine?: boolean;
  borderWidth?: number;
}

export function TimelineCircle({
  lineHeight,
  lineWidth = 0.4,
  lineColor = WHITE,
  circleColor = WHITE,
  iconColor = WHITE,
  fillColor = 'transparent',
  showCheckIcon = false,
  showProgressLine = true,
  borderWidth = 1,
}: TimelineCircleProps) {
  const styles = useStyles();
  const line = {
    width: lineWidth,
    height: Math.max(0, lineHeight - SIZE),
    backgroundColor: lineColor,
  };
  return (
    <View style={{ height: lineHeight }} testID={testIds.TIMELINE_CIRCLE}>
      <View
        style={[
          styles.circle,
          { borderWidth, borderColor: circleColor, backgroundColor: fillColor },
        ]}
        testID={testIds.CIRCLE}
      >
        {showCheckIcon && (
          <View testID={testIds.CHECK_ICON}>
            <ZUIIcon source={CheckFilled} size={SIZE} color={iconColor} />
          </View>
        )}
      </View>
      {showProgressLine && <View style={[styles.line, line]} testID={testIds.PROGRESS_LINE} />}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { marginLeft: 7.5 },
}));
