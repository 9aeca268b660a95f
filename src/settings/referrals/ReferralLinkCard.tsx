/*
 * Puts the customer's link on a gradient card, under a heading and above two optional parts. The
 * caption about earning needs an `amount` above 0, and the button for the terms needs an address
 * from the store. `ReferralLinkView` does the copying and calls back, and the card answers with a
 * toast.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { getContractViewLinks } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { surfaces } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { ReferralLinkView } from './ReferralLinkView';
import { inviteTestIds as testIds } from './testIds';

/**
 * Made of fixed tokens, not of the theme, so the ground is the same in light and dark, and the
 * contents are always drawn in the dark theme to match. `as const` keeps it a tuple of two instead
 * of an array of any length.
 */
const ground = [surfaces.brandGradient.from, surfaces.brandGradient.to] as const;

interface ReferralLinkCardProps {
  /** What is shown as the reward. */
  amount: number;
  /**
   * The whole address, already joined by the caller. It is shown and copied as it stands.
   */
  link: string;
}

/** The customer's own link, to copy. */
export function ReferralLinkCard({ amount, link }: ReferralLinkCardProps) {
  // Runs above the dark `ThemeProvider`, so these styles belong to the theme outside. They hold
  // sizes and no colours; a colour added to them would not follow the dark theme of the texts.
  const styles = useStyles();
  const { brand_refresh, general } = useTranslations();
  const texts = brand_refresh.invite_screen;
  // When the store has no address for the terms, the default makes the check below leave the
  // button out.
  const { termsAndConditions = '' } = useAppSelector(getContractViewLinks);
  return (
    <LinearGradient colors={ground} testID={testIds.BG_IMAGE} style={styles.card}>
      <ThemeProvider theme={darkTheme}>
        <ZUITextView upperCase variant="Label3-Wide">
          {texts.link_text}
        </ZUITextView>
        <View testID={testIds.LINK_CONTAINER}>
          <ReferralLinkView
            link={link}
            onCopy={() => showToast(general.copied_text, { type: 'success' })}
          />
        </View>
        {amount > 0 && (
          <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.EARN_CAPTION}>
            {texts.earn_caption_text}
          </ZUITextView>
        )}
        {termsAndConditions !== '' && (
          <ZUITextButton
            role="link"
            size="small"
            upperCase={false}
            testID={testIds.VIEW_TC_BUTTON}
            containerStyle={styles.terms}
            onPress={() => openURL(termsAndConditions)}
          >
            {texts.terms_cta}
          </ZUITextButton>
        )}
      </ThemeProvider>
    </LinearGradient>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  card: { gap: spacing.s3, padding: spacing.s4, borderRadius: radius.m },
  terms: { alignSelf: 'flex-start' },
}));
