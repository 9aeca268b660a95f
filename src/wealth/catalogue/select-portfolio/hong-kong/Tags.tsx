import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { spacing, theme } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

import { ic_advanced_tag, ic_free, ic_new_tag, ic_recent_adjust_tag, ic_star } from './tagIcons';

interface TagBoxProps {
  text: string;
  Icon: ComponentType<IconProps>;
}

function TagBox({ text, Icon }: TagBoxProps) {
  const { isDark } = useTheme();
  return (
    <View style={styles.tag}>
      <Icon color={theme.colors.A[4]} />
      {/* The icon's gold is too pale for words on white. */}
      <AppText variant="button3" color={isDark ? 'A.4' : 'A.6'} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

/** What sets a portfolio apart; several can hold. */
export function Tags({ tag }: Pick<CatalogueEntry, 'tag'>) {
  const texts = useTranslations().portfolios_tab;
  if (!tag) return null;
  const all: [isSet: boolean | undefined, text: string, Icon: TagBoxProps['Icon']][] = [
    [tag.free, texts.free_text, ic_free],
    [tag.popular, texts.popular_text, ic_star],
    [tag.advanced, texts.advance_text, ic_advanced_tag],
    [tag.new, texts.new_text, ic_new_tag],
    [tag.recentlyAdjusted, texts.recently_adjusted_text, ic_recent_adjust_tag],
    [tag.reconstructed, texts.reconstructed_text, ic_new_tag],
  ];
  const shown = all.filter(([isSet]) => isSet);
  if (shown.length === 0) return null;
  return (
    <View style={styles.row}>
      {shown.map(([, text, Icon]) => (
        <TagBox key={text} text={text} Icon={Icon} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xxs },
  tag: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 4 },
});
