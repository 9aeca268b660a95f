/*
 * Covers the screen with a modal that holds a picture, a caption, a line of text and whatever else
 * the caller adds. Success handles visibility and height and gives the remaining props to
 * PageContent, which lays them out in a centred column. Both look up the same entry of looks, so
 * the modal's body and the page inside it share one background.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Modal } from '@/ui/modals/Modal';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { PageWrapper, type PageWrapperProps } from '@/ui/wrappers/trade/PageWrapper';

/**
 * The wrapper's theme without undefined, so it can serve as the key of looks.
 */
type PageTheme = NonNullable<PageWrapperProps['theme']>;
type TextLook = Pick<ComponentProps<typeof AppText>, 'variant' | 'color' | 'style'>;

/**
 * The Record type demands an entry for each page theme, so a new theme in PageWrapper won't
 * compile until it has a look here. The texts are optional: spreading an undefined look adds no
 * props, and AppText then uses its own defaults.
 */
const looks: Record<PageTheme, { background: string; caption?: TextLook; subText?: TextLook }> = {
  light: {
    background: 'N.1',
    caption: { variant: 'headline4', color: 'B.4' },
    subText: { variant: 'body2', color: 'N.15' },
  },
  dark: {
    background: 'B.10',
    caption: { variant: 'headline4', color: 'BT.2' },
    subText: { variant: 'body1', color: 'BT.2' },
  },
  // These pages bring their own texts.
  onboarding: { background: 'N.2' },
  at: {
    background: '#F4F7FF',
    caption: {
      variant: 'headline3',
      color: 'BT.6',
      style: { width: '50%', marginBottom: spacing.xs },
    },
    subText: { variant: 'caption1', color: 'BT.6' },
  },
};

interface PageContentProps {
  pageTheme?: PageTheme;
  image?: IconSource;
  /** Stands below the image. */
  imageComponent?: ReactNode;
  caption?: string;
  subText?: string;
  /**
   * Applied after the column's own style, so it can override the centring and the upward shift.
   */
  customStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A picture and a few words in the middle of a page. */
function PageContent({
  pageTheme = 'light',
  image,
  imageComponent,
  caption,
  subText,
  customStyles,
  children,
}: PageContentProps) {
  // Gives colour names, not colours; the background still has to go through getColor.
  const look = looks[pageTheme];
  return (
    <PageWrapper
      theme={pageTheme}
      backgroundColor={getColor(look.background)}
      edges={['right', 'left']}
    >
      {/* The background is the same whichever theme the app has. */}
      <ThemeProvider theme={pageTheme === 'dark' ? darkTheme : lightTheme}>
        <View style={[styles.column, customStyles]}>
          {image && (
            <View style={styles.image}>
              <ZUIIcon source={image} size={150} />
            </View>
          )}
          {imageComponent}
          {Boolean(caption) && (
            <AppText role="heading" centered {...look.caption}>
              {caption}
            </AppText>
          )}
          {Boolean(subText) && (
            <AppText centered {...look.subText}>
              {subText}
            </AppText>
          )}
          {children}
        </View>
      </ThemeProvider>
    </PageWrapper>
  );
}

/**
 * Takes over the content props, so a caller fills the page and controls the modal through one flat
 * set.
 */
export interface SuccessProps extends PageContentProps {
  visible?: boolean;
  height?: number;
  testID?: string;
}

/** That page over the whole screen. Only the caller takes it away. */
export function Success({
  pageTheme = 'light',
  visible = false,
  height,
  testID,
  ...content
}: SuccessProps) {
  // The frame's height applies only when height is null or undefined; an explicit 0 would be kept.
  const frame = useFrame();
  // The modal gets 'light' in place of 'onboarding', while the page inside still receives the real
  // theme. Because pageTheme was taken out of the content props, it has to be handed to
  // PageContent again, or the page would fall back to light.
  return (
    <Modal
      visible={visible}
      modalTheme={pageTheme === 'onboarding' ? 'light' : pageTheme}
      bodyStyle={[styles.body, { backgroundColor: getColor(looks[pageTheme].background) }]}
      testID={testID}
    >
      <Modal.Body height={height ?? frame.height}>
        <PageContent {...content} pageTheme={pageTheme} />
      </Modal.Body>
    </Modal>
  );
}

/**
 * The body fills the full height with square upper corners, so it looks like a page and not a
 * sheet. The negative top lifts the centred column by spacing.l without altering its layout.
 */
const styles = StyleSheet.create({
  body: { maxHeight: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', top: -spacing.l },
  image: { marginBottom: spacing.l },
});
