import { StyleSheet, View } from 'react-native';

import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import { AppText } from '@/ui/text/AppText';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { testIds } from '@/wealth/catalogue/select-portfolio/accordion/testIds';
import type { Category } from '@/wealth/catalogue/store/records';

import { headerColors, type ScreenTheme } from './themes';

interface AccordionHeaderHKProps extends Pick<Category, 'title' | 'caption' | 'tag' | 'meta'> {
  description?: string;
  /** Small beside their captions, not under them */
  showLogoInSameLine?: boolean;
  isOpened: boolean;
  showSeparator?: boolean;
  theme?: ScreenTheme;
}

/** Names a category of Hong Kong's catalogue. */
export function AccordionHeaderHK({
  title,
  caption,
  description,
  tag,
  meta = {},
  showLogoInSameLine = false,
  isOpened,
  showSeparator = false,
  theme = AppSupportedThemes.LIGHT,
}: AccordionHeaderHKProps) {
  const colors = headerColors[theme];
  const texts = useTranslations().portfolios_tab;
  const tagText =
    (tag?.free && texts.free_text) ||
    (tag?.popular && texts.popular_text) ||
    (tag?.advanced && texts.advance_text) ||
    (tag?.new && texts.new_text);
  return (
    <View testID={testIds.CONTAINER} style={[styles.container, colors.container]}>
      <View
        testID={testIds.CAPTION_DESCRIPTION_CONTAINER}
        style={[
          styles.content,
          showSeparator && { borderBottomWidth: 1, borderBottomColor: colors.border },
        ]}
      >
        <View style={styles.titleRow}>
          <View style={styles.title}>
            <AppText
              variant="headline4"
              color={colors.title}
              testID={testIds.TITLE}
              style={styles.capitals}
            >
              {title}
            </AppText>
            {tagText && (
              <AppText variant="button3" color={colors.tag} style={styles.tag}>
                {tagText}
              </AppText>
            )}
          </View>
          <CaretUp
            width={14}
            height={8}
            color={colors.indicator}
            style={{ transform: [{ rotate: isOpened ? '360deg' : '180deg' }] }}
          />
        </View>
        {caption && (
          <AppText variant="caption1" color={colors.caption} testID={testIds.CAPTION}>
            {caption}
          </AppText>
        )}
        <AppText
          variant="body2"
          color={colors.description}
          testID={testIds.DESCRIPTION}
          style={styles.description}
        >
          {description}
        </AppText>
        <View style={showLogoInSameLine && styles.logoRow}>
          {Object.entries(meta).map(([label, uri], index) => (
            <MetaComponent
              key={label}
              caption={label}
              uri={uri}
              index={index}
              color={colors.description}
              showLogoInSameLine={showLogoInSameLine}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

interface MetaComponentProps {
  caption: string;
  uri: string;
  index: number;
  color: (typeof headerColors)[ScreenTheme]['description'];
  showLogoInSameLine: boolean;
}

const LOGO_HEIGHT = 20;

function MetaComponent({ caption, uri, index, color, showLogoInSameLine }: MetaComponentProps) {
  const ratio = useAspectRatio({ uri });
  if (!caption || !uri) return null;
  return (
    <View
      testID={testIds.META_CONTAINER}
      style={[
        styles.meta,
        { marginLeft: index === 0 ? 0 : 20 },
        showLogoInSameLine && styles.metaRow,
      ]}
    >
      <AppText variant="caption3" color={color} testID={testIds.META_KEY}>
        {caption}
      </AppText>
      <AppImage
        source={{ uri }}
        contentFit="contain"
        testID={testIds.META_IMAGE}
        style={
          showLogoInSameLine ? styles.smallLogo : [styles.logo, { width: LOGO_HEIGHT * ratio }]
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: 24 },
  content: { paddingVertical: 24 },
  titleRow: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  capitals: { textTransform: 'capitalize' },
  tag: { marginLeft: 8, paddingVertical: 2, paddingHorizontal: 8, borderRadius: 50 },
  description: { marginTop: 8 },
  logoRow: { flexDirection: 'row' },
  meta: { marginTop: 16 },
  metaRow: { flexDirection: 'row', alignItems: 'center' },
  logo: {
    height: LOGO_HEIGHT,
    maxWidth: 260,
    marginTop: 8,
    transform: [{ translateY: 4 }],
  },
  smallLogo: { width: 68, height: 8, marginLeft: 8 },
});
