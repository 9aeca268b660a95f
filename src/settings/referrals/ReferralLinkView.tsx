/*
 * Shows a link on one line of a white row, with the icon that copies it at the end. The row looks
 * the same in every theme: its ground is a fixed white, its text is pinned to the light theme and
 * so is the icon. That is why it can sit inside the dark contents of `ReferralLinkCard`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { CopyText } from '@/ui/press/CopyText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightColors } from '@/ui/theme/tokens';
import { lightTheme, makeStyles } from '@/ui/theme/useTheme';

import { linkTestIds as testIds } from './testIds';

interface ReferralLinkViewProps {
  /**
   * One string for three uses: shown, copied, and read out as part of the icon's label.
   */
  link: string;
  onCopy: (link: string) => void;
}

/**
 * Has to be a six-digit hex colour, as `FADE` appends two digits of alpha to it: `33` is 51 of
 * 255, or 20% opaque.
 */
const WHITE = lightColors.W01;
/** A long link fades out before the icon. */
const FADE = { colors: [`${WHITE}33`, WHITE, WHITE], locations: [0, 0.9, 1] } as const;

export function ReferralLinkView({ link, onCopy }: ReferralLinkViewProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <View testID={testIds.LINK_CONTAINER} style={styles.row}>
      <ZUITextView
        numberOfLines={1}
        theme={lightTheme}
        testID={testIds.LINK_TEXT}
        style={styles.link}
      >
        {link}
      </ZUITextView>
      <LinearGradient {...FADE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fade} />
      <View testID={testIds.LINK_ICON}>
        <CopyText
          value={link}
          textLabel=""
          aria-label={`${general.copy_cta} ${link}`}
          theme="light"
          onCopy={onCopy}
        />
      </View>
    </View>
  );
}

/**
 * The fade covers 70% to 89% of the row: in one 300 wide, from 210 to 267. It is drawn after the
 * text and so lies over it, and `pointerEvents` lets touches through.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    width: '100%',
    height: 40,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.s,
    backgroundColor: WHITE,
  },
  link: { flex: 1 },
  fade: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '70%',
    width: '19%',
    pointerEvents: 'none',
  },
}));
