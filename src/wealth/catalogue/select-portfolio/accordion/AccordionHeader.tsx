import { type LayoutChangeEvent, View } from 'react-native';

import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { CaretUpHeavy } from '@/forms-charts/icons/CaretUpHeavy';
import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Category } from '@/wealth/catalogue/store/records';

import { testIds } from './testIds';

export interface AccordionHeaderProps extends Pick<Category, 'title' | 'tag' | 'meta'> {
  isOpened: boolean;
  description?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Of the categories by goal */
  isNewDesign?: boolean;
  /** The logos stand beside their captions, not under them. */
  showLogoInSameLine?: boolean;
  /** A line under it while it is closed. */
  showSeparator?: boolean;
}

const LOGO_HEIGHT = 20;

/** Names a category; its portfolios stand under it while it is open. */
export function AccordionHeader({
  isOpened,
  title,
  description,
  tag,
  meta = {},
  onLayout,
  isNewDesign = false,
  showLogoInSameLine = false,
  showSeparator = true,
}: AccordionHeaderProps) {
  const styles = useStyles();
  const { width } = useFrame();
  const texts = useTranslations().portfolios_tab;
  // One tag at most, and only for a flag that is exactly true.
  const [tagText] = [
    [tag?.free, texts.free_text],
    [tag?.popular, texts.popular_text],
    [tag?.advanced, texts.advance_text],
    [tag?.new, texts.new_text],
  ].flatMap(([isSet, text]) => (isSet === true ? [text] : []));
  const logos = Object.entries(meta);

  return (
    <View
      testID={testIds.CONTAINER}
      style={[styles.header, isNewDesign && styles.newHeader]}
      onLayout={onLayout}
    >
      <View testID={testIds.CAPTION_DESCRIPTION_CONTAINER} style={styles.inner}>
        <View style={styles.titleRow}>
          <View style={styles.title}>
            <ZUITextView
              variant={isNewDesign ? 'Body-Bolder-Lg' : 'Hline2-Wide'}
              color={isNewDesign ? 'materialOnSurface' : 'B01'}
              upperCase={!isNewDesign}
              testID={testIds.TITLE}
              style={styles.name}
            >
              {title}
            </ZUITextView>
            {tagText && (
              <ZUITextView upperCase variant="Label4-Wide" color="G02" testID={testIds.CAPTION}>
                {tagText}
              </ZUITextView>
            )}
          </View>
          <ZUIIcon source={isOpened ? CaretUpHeavy : CaretDownHeavy} size={14} color="B07" />
        </View>
        <ZUITextView
          variant={isNewDesign ? 'Body-Regular-Sm' : 'Body2-Reg'}
          color={isNewDesign ? 'materialOnSurface' : 'B02'}
          testID={testIds.DESCRIPTION}
          style={styles.description}
        >
          {description}
        </ZUITextView>
        {logos[0]?.[0] && (
          <View style={styles.logos}>
            {logos.map(
              ([label, uri]) =>
                label &&
                uri && <Logo key={label} label={label} uri={uri} isInLine={showLogoInSameLine} />,
            )}
          </View>
        )}
      </View>
      {showSeparator && !isOpened && (
        <View style={[styles.divider, isNewDesign && styles.newDivider, { width }]} />
      )}
    </View>
  );
}

function Logo({ label, uri, isInLine }: { label: string; uri: string; isInLine: boolean }) {
  const styles = useStyles();
  const ratio = useAspectRatio({ uri });
  return (
    <View testID={testIds.META_CONTAINER} style={[styles.logo, isInLine && styles.logoInLine]}>
      <ZUITextView variant="Caption3-Reg" color="B03" testID={testIds.META_KEY}>
        {label}
      </ZUITextView>
      <AppImage
        source={{ uri }}
        contentFit="contain"
        testID={testIds.META_IMAGE}
        style={[styles.picture, { width: LOGO_HEIGHT * ratio }]}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  header: { paddingHorizontal: spacing.s6 },
  newHeader: { paddingHorizontal: spacing.s4 },
  inner: { paddingVertical: spacing.s4 },
  titleRow: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  name: { marginRight: spacing.s2 },
  description: { marginTop: spacing.s2 },
  logos: { flexDirection: 'row', gap: spacing.s2 },
  logo: { marginTop: spacing.s2 },
  logoInLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  picture: { height: LOGO_HEIGHT, marginTop: spacing.s1 / 2 },
  // From one edge of the screen to the other
  divider: { height: 1, marginLeft: -spacing.s6, backgroundColor: colors.materialOutlineVariant },
  newDivider: { marginLeft: -spacing.s4 },
}));
