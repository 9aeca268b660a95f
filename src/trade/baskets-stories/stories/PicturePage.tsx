import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import type { StoryPage } from '@/trade/baskets-stories/store/storiesSlice';
import { Loader } from '@/ui/feedback/Loader';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { IG_STYLE_STORY_EVENTS } from './storyEvents';
import { StoryError } from './StoryError';

export const testIds = addPackage({ PICTURE: 'story_picture' });

interface PicturePageProps {
  page: StoryPage;
  onClose: () => void;
  /** From now on its time runs. */
  onLoaded: () => void;
}

/** Of the button, by the colour that the page asks for. */
const variants = { BLUE: 'contained', WHITE: 'outlined' } as const;

/** A page that is one picture, perhaps with a button. */
export function PicturePage({ page, onClose, onLoaded }: PicturePageProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed') return <StoryError onPress={() => setState('loading')} />;

  const follow = (link: string) => {
    onClose();
    logAnalytics(IG_STYLE_STORY_EVENTS.ctaClicked(link));
    if (page.type === 'EXTERNAL_LINK') void openURL(link);
    else if (link.startsWith('https://')) navigation.navigate(Routes.OVRA_WEB_VIEW, { url: link });
    else DeepLinkService.setDeepLinkData({ url: link, isAuthPath: true, skipDelay: true });
  };
  const { link, ctaText } = page;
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
      </View>
      {state === 'loading' && <Loader size="small" />}
      {link && ctaText && (
        <ZUIButton
          variant={variants[page.color ?? 'BLUE']}
          containerStyle={{
            position: 'absolute',
            left: spacing.s6,
            right: spacing.s6,
            bottom: spacing.s10,
          }}
          onPress={() => follow(link)}
        >
          {ctaText}
        </ZUIButton>
      )}
    </View>
  );
}
