import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { InfoCard } from '@/wealth/information/InfoCard';

interface EditorSectionProps {
  icon: IconComponent;
  labelText: string;
  labelValue: string;
  /** It is open. */
  isToggle: boolean;
  setExpand: () => void;
  showToolTip: () => void;
  testID?: string;
  valueTestID?: string;
  children: ReactNode;
}

/** One input of the forecast: its value, and under it the control that changes it. */
export function EditorSection({
  icon,
  labelText,
  labelValue,
  isToggle,
  setExpand,
  showToolTip,
  testID,
  valueTestID,
  children,
}: EditorSectionProps) {
  const styles = useStyles();
  const { about_cta } = useTranslations().forecast_screen;
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isToggle ? '180deg' : '0deg') }],
  }));
  return (
    <InfoCard style={styles.card}>
      <View style={styles.top}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={isToggle}
          scaleOnPress={false}
          throttleTime={0}
          testID={testID}
          style={styles.header}
          onPress={setExpand}
        >
          <ZUIIcon source={icon} color="B02" />
          <View style={styles.texts}>
            <ZUITextView variant="Caption1-Reg" color="B03">
              {labelText}
            </ZUITextView>
            <ZUITextView variant="Sub2-Semi" testID={valueTestID}>
              {labelValue}
            </ZUITextView>
          </View>
          <Animated.View style={turn}>
            <ZUIIcon source={CaretDown} size={16} color="B07" />
          </Animated.View>
        </AnimatedRipple>
        {/* Over the header and not in it: a button may hold no other. */}
        <View style={styles.tooltip}>
          <ToolTipButton
            aria-label={interpolate(about_cta, { name: labelText })}
            onPress={showToolTip}
          />
        </View>
      </View>
      <ZUICollapsibleView expanded={isToggle} style={styles.body}>
        {children}
      </ZUICollapsibleView>
    </InfoCard>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: 0, padding: 0 },
  top: { justifyContent: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  texts: { flex: 1, marginRight: spacing.s8 },
  tooltip: { position: 'absolute', right: spacing.s10 + spacing.s3 },
  body: { gap: spacing.s3, padding: spacing.s4, paddingTop: spacing.s1 },
}));
