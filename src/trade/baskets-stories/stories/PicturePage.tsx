import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { StoryPage } from '@/trade/baskets-stories/store/storiesSlice';
import { Loader } from '@/ui/feedback/Loader';
import { AppImage } from '@/ui/images/AppImage';
import { AppButton } from '@/ui/press/AppButton';
import { addPackage } from '@/ui/testIds';
import { getColor } from '@/ui/theme/appTheme';

import { BUTTON_THEME, CTA_COLORS, type StoryCtaTypeEnum } from './storyCta';
import { StoryError } from './StoryError';

const testIds = addPackage({ PICTURE: 'story_picture', CTA_BUTTON: 'cta_button' });

export interface PicturePageProps {
  page: StoryPage;
  /** From now on its time runs. */
  onLoaded: () => void;
  onCtaPress: (link: string, type?: StoryCtaTypeEnum) => void;
}

/** A page that is one picture, perhaps with a button. */
export function PicturePage({ page, onLoaded, onCtaPress }: PicturePageProps) {
  const { bottom } = useSafeAreaInsets();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed') return <StoryError onPress={() => setState('loading')} />;

  const { link, ctaText, type } = page;
  const color = page.color ?? CTA_COLORS.BLUE;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <AppImage
          source={{ uri: page.imageUrl }}
          testID={testIds.PICTURE}
          style={StyleSheet.absoluteFill}
          onLoad={() => {
            setState('loaded');
            onLoaded();
          }}
          onError={() => setState('failed')}
        />
        {state === 'loading' && <Loader size="small" />}
      </View>
      {link && ctaText ? (
        <View style={[styles.holder, { bottom: Platform.OS === 'ios' ? bottom + 8 : 24 }]}>
          <AppButton
            {...BUTTON_THEME[color]}
            throttle
            testID={testIds.CTA_BUTTON}
            style={[styles.button, color === CTA_COLORS.WHITE && styles.white]}
            onPress={() => onCtaPress(link, type)}
          >
            {ctaText}
          </AppButton>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', left: 0, right: 0, paddingHorizontal: 20 },
  button: { borderColor: 'transparent' },
  white: { backgroundColor: getColor('N.1') },
});
