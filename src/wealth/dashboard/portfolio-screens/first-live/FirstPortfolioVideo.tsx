import { useRef, useState } from 'react';
import { View } from 'react-native';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { URLS_KEYS } from '@/constants/urlKeys';
import { PauseFill } from '@/forms-charts/icons/PauseFill';
import { PlayFill } from '@/forms-charts/icons/PlayFill';
import { SoundOff } from '@/forms-charts/icons/SoundOff';
import { SoundOn } from '@/forms-charts/icons/SoundOn';
import { useTranslations } from '@/localisation/context';
import Video from '@/platform/Video';
import { logAnalytics } from '@/services/analytics/logEvent';
import { firstPortfolioLiveEvents } from '@/services/analytics/portfolios';
import { useAppSelector } from '@/store/hooks';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

interface FirstPortfolioVideoProps {
  /** Seconds that have played since the last call. */
  onWatched: (seconds: number) => void;
  onError: () => void;
}

/** Plays without sound as soon as it is there, as large as its place allows. */
export function FirstPortfolioVideo({ onWatched, onError }: FirstPortfolioVideoProps) {
  const styles = useStyles();
  const texts = useTranslations().first_portfolio_live_screen;
  const uri = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FIRST_PORTFOLIO_VIDEO),
  );
  const [isPlaying, setPlaying] = useState(true);
  const [isMuted, setMuted] = useState(true);
  const [share, setShare] = useState(0);
  const reached = useRef(0);
  if (!uri) return null;

  const advance = (position: number, duration: number) => {
    onWatched(Math.max(0, position - reached.current));
    reached.current = position;
    if (duration > 0) setShare(position / duration);
  };
  const toggleSound = () => {
    logAnalytics(firstPortfolioLiveEvents.muteClicked(!isMuted));
    setMuted(!isMuted);
  };
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Video
          uri={uri}
          label={texts.video_text}
          isPlaying={isPlaying}
          isMuted={isMuted}
          onProgress={advance}
          onStop={() => setPlaying(false)}
          onError={onError}
        />
      </View>
      <View style={styles.controls}>
        <ZUIIconButton
          icon={isPlaying ? PauseFill : PlayFill}
          size={20}
          aria-label={isPlaying ? texts.pause_cta : texts.play_cta}
          style={styles.control}
          onPress={() => setPlaying(!isPlaying)}
        />
        <View style={styles.track}>
          <View style={[styles.played, { width: `${share * 100}%` }]} />
        </View>
        <ZUIIconButton
          icon={isMuted ? SoundOff : SoundOn}
          size={20}
          aria-label={isMuted ? texts.unmute_cta : texts.mute_cta}
          style={styles.control}
          onPress={toggleSound}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: spacing.s2,
    backgroundColor: colors.W02,
  },
  picture: { height: 340, flexShrink: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.s1 },
  control: { width: 44, height: 44 },
  track: { flex: 1, height: 4, overflow: 'hidden', borderRadius: 2, backgroundColor: colors.B06 },
  played: { height: '100%', backgroundColor: colors.B07 },
}));
