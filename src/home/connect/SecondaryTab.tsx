import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

import type { RouteName } from '@/constants/routes';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import { SECONDARY_TAB_HEIGHT } from '@/ui/wrappers/enterAnimation';

export interface SecondaryTabItem {
  name: string;
  route: RouteName;
  testID: string;
}

/** Lists call these when they are dragged and when they stand still again. */
export interface SecondaryTabHandle {
  show: () => void;
  hide: () => void;
}

interface SecondaryTabProps {
  currentRoute: string;
  tabs: readonly SecondaryTabItem[];
  onTabPress: (tab: SecondaryTabItem) => void;
  ref?: Ref<SecondaryTabHandle>;
}

const stay = () => {};

/** The pages of one group, at the foot of each of them. It stays in sight while they scroll. */
export function SecondaryTab({ currentRoute, tabs, onTabPress, ref }: SecondaryTabProps) {
  const styles = useStyles();
  useImperativeHandle(ref, () => ({ show: stay, hide: stay }), []);
  return (
    <View role="tablist" {...arrowKeys('tab')} style={styles.bar}>
      {tabs.map((tab) => {
        const isActive = tab.route === currentRoute;
        return (
          <AnimatedRipple
            key={tab.route}
            role="tab"
            aria-label={undefined}
            aria-selected={isActive}
            showRipple={false}
            testID={tab.testID}
            style={[styles.tab, isActive && styles.active]}
            onPress={() => onTabPress(tab)}
          >
            <ZUITextView
              variant="Sub3-Semi"
              color={isActive ? 'B07' : 'B01'}
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={textScaling.controlLabel}
              testID={`${tab.testID}_text`}
            >
              {tab.name}
            </ZUITextView>
          </AnimatedRipple>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: SECONDARY_TAB_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.B05,
    backgroundColor: colors.G01,
  },
  tab: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  active: { backgroundColor: colors.B06 },
}));
