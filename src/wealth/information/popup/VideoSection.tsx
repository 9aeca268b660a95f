/*
 * Shows a pressable row with a play icon and the video's title, and a full-height sheet with the
 * player. One flag drives both the sheet's visibility and the player's `play`, so opening the
 * sheet starts the video and closing it stops playback. The row sets the flag, and a single
 * `close` function clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as playCircle from '@/forms-charts/icons/phosphor/play-circle';
import { useTranslations } from '@/localisation/context';
import { YoutubePlayer } from '@/ui/images/YoutubePlayer';
import { ic_close } from '@/ui/modals/ic_close';
import { Sheet } from '@/ui/modals/Sheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

const Play = createIcon(playCircle.fill, phosphor);

interface VideoSectionProps {
  /**
   * Shown in the row and also used as the label of the sheet.
   */
  title: string;
  url: string;
  /** Of the row that opens the player. */
  testID?: string;
}

/** A row that plays a video over the dimmed page. */
export function VideoSection({ title, url, testID }: VideoSectionProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  // The player takes the full width of the frame and a 16:9 height: a width of 400 gives 400 * 9 /
  // 16 = 225.
  const { width } = useFrame();
  // Added as a margin to the fixed `top: 30` of the close button, to keep it below a notch or
  // status bar: an inset of 47 puts it 77 from the top.
  const { top } = useSafeAreaInsets();
  const [isPlaying, setPlaying] = useState(false);
  // Shared by the sheet's dismissal, the end of the video and the close button, so that all three
  // leave the same state.
  const close = () => setPlaying(false);
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        testID={testID}
        style={styles.row}
        onPress={() => setPlaying(true)}
      >
        <ZUIIcon source={Play} size={28} color="B07" />
        <View style={styles.texts}>
          <ZUITextView variant="Sub3-Semi" color="B07">
            {general.learn_more_cta}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {title}
          </ZUITextView>
        </View>
      </AnimatedRipple>
      <Sheet
        isVisible={isPlaying}
        label={title}
        placement="centre"
        modalAnimation="fade"
        backdropOpacity={0.92}
        style={styles.player}
        onDismiss={close}
      >
        <YoutubePlayer
          url={url}
          play={isPlaying}
          width={width}
          height={(width * 9) / 16}
          onEndedEvent={close}
        />
        <View style={[styles.close, { marginTop: top }]}>
          <ZUIIconButton
            icon={ic_close}
            iconColor="etcWhiteFixed"
            aria-label={general.close_cta}
            onPress={close}
          />
        </View>
      </Sheet>
    </>
  );
}

/**
 * `player` fills the height and centres the video in it, while `close` is positioned absolutely
 * and so does not shift the video from the middle.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 44 },
  texts: { flex: 1 },
  player: { height: '100%', maxHeight: '100%', justifyContent: 'center' },
  close: { position: 'absolute', top: 30, right: 10 },
}));
