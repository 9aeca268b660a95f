import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { Divider } from '@/ui/surfaces/Divider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

interface SubHeaderProps {
  activeTabIndex: number;
  toggleTab: (index: number) => void;
}

/** Switches between a portfolio's overview and its details. */
export function SubHeader({ activeTabIndex, toggleTab }: SubHeaderProps) {
  const { overview_text, details_text } = useTranslations().landingPages.sub_header;
  return (
    <View role="tablist" {...arrowKeys('tab')} style={styles.bar}>
      {[overview_text, details_text].map((label, index) => {
        const isActive = index === activeTabIndex;
        return (
          <Fragment key={label}>
            {index > 0 && (
              <Divider
                direction="vertical"
                color={legacyColors.WHITE_NINE}
                marginHorizontal={spacing.l}
                style={styles.divider}
              />
            )}
            <AnimatedRipple
              role="tab"
              aria-label={label}
              aria-selected={isActive}
              throttleTime={0}
              showRipple={false}
              style={[styles.tab, isActive && styles.activeTab]}
              onPress={() => toggleTab(index)}
            >
              <AppText variant="caption1" color={isActive ? 'BT.1' : 'BT.2'}>
                {label}
              </AppText>
            </AnimatedRipple>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legacyColors.CHATHAMS_BLUE,
  },
  divider: { height: 12 },
  tab: {
    minWidth: 64,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  activeTab: { borderBottomColor: legacyColors.PERANO },
});
