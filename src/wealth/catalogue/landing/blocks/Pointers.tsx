import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { textScaling } from '@/ui/theme/tokens';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';

import { MarkedText } from './MarkedText';
import { type Pointer, usePointers } from './usePointers';

interface PointersProps {
  portfolioType: PortfolioType;
  showHeading?: boolean;
  /** In place of the list's own style. */
  headingContainerStyle?: StyleProp<ViewStyle>;
  /** In place of each row's own style. */
  headingViewStyle?: StyleProp<ViewStyle>;
  pointerTextVariant?: ComponentProps<typeof AppText>['variant'];
  showToolTipIcon?: boolean;
}

/** The key features of a portfolio type, on white. */
export function Pointers({
  portfolioType,
  showHeading = false,
  headingContainerStyle = styles.list,
  headingViewStyle = styles.row,
  pointerTextVariant = 'headline4',
  showToolTipIcon = false,
}: PointersProps) {
  const { landingPages, general } = useTranslations();
  const pointers = usePointers(portfolioType);
  const [isPopupVisible, setPopupVisible] = useState(false);
  // It stays while the popup slides away.
  const [explained, setExplained] = useState<Pointer>();

  return (
    <View style={headingContainerStyle}>
      {showHeading && (
        <AppText role="heading" variant="headline3" color="B.5" centered style={styles.heading}>
          {landingPages.theme.key_features_headings[portfolioType] ??
            landingPages.customPage.headingText}
        </AppText>
      )}
      {pointers.map((pointer, index) => {
        const { Icon, text, description, webviewHeader, webviewUrl, showPill } = pointer;
        const isFirst = index === 0;
        const besidePill = isFirst ? styles.firstText : styles.laterText;
        return (
          <View key={text} style={headingViewStyle}>
            <View style={styles.icon}>
              <Icon color={theme.colors.BT[7]} />
            </View>
            <AppText
              variant={pointerTextVariant}
              color="B.5"
              maxFontSizeMultiplier={textScaling.figure}
              style={showPill ? besidePill : styles.text}
            >
              {text}
              {description !== undefined && (
                <MarkedText text={description} header={webviewHeader} url={webviewUrl} />
              )}
            </AppText>
            {showPill && (
              <ZelBadge
                text={general.new_cta}
                tone="secondary"
                style={isFirst ? styles.firstPill : styles.laterPill}
              />
            )}
            {showToolTipIcon && (
              <AnimatedRipple
                role="button"
                aria-label={`${general.learn_more_cta}: ${text}`}
                hitSlop={15}
                borderless
                style={styles.tooltip}
                onPress={() => {
                  setExplained(pointer);
                  setPopupVisible(true);
                }}
              >
                <ToolTipIcon />
              </AnimatedRipple>
            )}
          </View>
        );
      })}
      <InformationPopup
        modalVisible={isPopupVisible}
        modalPosition="flex-end"
        modalTitle={explained?.text ?? ''}
        modalInformation={explained?.tooltipText}
        titleStyle={styles.popupTitle}
        onClose={() => setPopupVisible(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 56, paddingBottom: spacing.l, backgroundColor: legacyColors.WHITE },
  heading: { marginBottom: spacing.xxl, marginHorizontal: spacing.l },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: spacing.xxl,
    paddingHorizontal: spacing.l,
  },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.s,
    borderRadius: radius.m,
    backgroundColor: theme.colors.BT[1],
  },
  text: { width: '65%', flexGrow: 1, flexShrink: 1 },
  firstText: { flexShrink: 1 },
  laterText: { width: '65%', flexShrink: 1 },
  firstPill: { marginTop: 11, marginLeft: spacing.xxs },
  laterPill: { marginTop: 2 },
  tooltip: { marginLeft: spacing.xs },
  popupTitle: { width: '92%' },
});
