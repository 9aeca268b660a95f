import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { IG_STYLE_STORY_EVENTS } from './storyEvents';

/** In place of a page that can't be shown. The bar above it leads out. */
export function StoryError({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { error_text, reload_cta } = useActTranslations().home_screen.story_section;
  useEffect(() => logAnalytics(IG_STYLE_STORY_EVENTS.screenLoadError()), []);
  return (
    <View pointerEvents="box-none" style={styles.page}>
      <ZUIIcon source={Information} color="B01" />
      <ZUITextView variant="Sub2-Semi" style={styles.text}>
        {error_text}
      </ZUITextView>
      <ZUIButton variant="outlined" containerStyle={styles.button} onPress={onPress}>
        {reload_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.header,
  },
  text: { marginTop: 8, textAlign: 'center' },
  button: { width: 160, marginTop: 20 },
}));
