/*
 * Draws the voucher on which a code is typed: an icon, a tear line with a hole at either end, and
 * the field. It keeps no state. The text, the error and the success come in as props, and each
 * change of text goes straight back to the parent. One line under the field serves both the error
 * and the reward, and a tick joins the field once the code is applied.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/gift';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { surfaces } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ REDEMPTION_CARD_INPUT: 'REDEMPTION_CARD_INPUT' });

const RedeemIcon = createIcon(regular, phosphor);
/**
 * Kept outside the component, so every render hands the gradient the same array.
 */
const ground = [surfaces.brandGradient.from, surfaces.brandGradient.to] as const;

interface RedeemCardInputProps {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * A message takes the place of the reward under the field, and an empty one lets the reward
   * show. isError colours the field by itself, so the two have to agree. With an error on a code
   * that was already applied, the border gets its own colour.
   */
  error: { isError: boolean; errorMessage: string };
  /**
   * Shows the tick at the right of the field. It is a single accessible image named with the
   * success text, so a screen reader meets one element and not the parts of an icon.
   */
  codeAppliedSuccess: boolean;
  /** What the applied code brings. */
  reward: string;
}

/** A voucher with a field for its code. */
export function RedeemCardInput({
  value,
  onChangeText,
  error: { isError, errorMessage },
  codeAppliedSuccess,
  reward,
}: RedeemCardInputProps) {
  const styles = useStyles();
  // The card's ground is the brand gradient in either theme, so its icon, label and field take the
  // dark theme's colours whatever the app uses. The styles above follow the app's theme.
  const { colors } = useTheme(darkTheme);
  const { redeem_card: texts, success_text } = useTranslations().brand_refresh.redeem_screen;
  return (
    <LinearGradient colors={ground} style={styles.card}>
      <View style={styles.icon}>
        <ZUIIcon source={RedeemIcon} size={40} color={colors.G02} />
      </View>
      <View style={styles.tear}>
        <View style={[styles.hole, styles.left]} />
        <View style={styles.dashes} />
        <View style={[styles.hole, styles.right]} />
      </View>
      <View style={styles.entry}>
        <ZUITextView upperCase theme={darkTheme} variant="Label3-Wide">
          {texts.card_label_text}
        </ZUITextView>
        <ZUITextInput
          theme={darkTheme}
          aria-label={texts.input_placeholder_text}
          placeholder={texts.input_placeholder_text}
          value={value}
          autoCapitalize="characters"
          autoCorrect={false}
          showAnimation={false}
          state={isError ? 'error' : 'default'}
          infoMessage={errorMessage || reward}
          customBorderColor={isError && codeAppliedSuccess ? colors.B06 : undefined}
          RightComponent={
            codeAppliedSuccess && (
              <Announced text={success_text}>
                <View accessible role="img" aria-label={success_text} style={styles.tick}>
                  <ZUIIcon source={CheckFilled} size={20} color={colors.GR02} />
                </View>
              </Announced>
            )
          }
          testID={testIds.REDEMPTION_CARD_INPUT}
          onChange={onChangeText}
        />
      </View>
    </LinearGradient>
  );
}

/**
 * The diameter of the holes. At 20 the radius is 10 and each hole is shifted outwards by 10, so
 * half of it lies beyond the card.
 */
const HOLE = 20;

/**
 * The card's hidden overflow cuts the outer half off each hole, which leaves a notch. The holes
 * are painted, not cut out: they look open only while their colour, G01, is also that of the page
 * behind, as it is in RedeemPage. The dashes are just the top border of a view without height.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { borderRadius: radius.l, overflow: 'hidden' },
  icon: { alignItems: 'center', paddingTop: spacing.s6, paddingBottom: spacing.s3 },
  tear: { flexDirection: 'row', alignItems: 'center', height: HOLE },
  hole: { width: HOLE, height: HOLE, borderRadius: HOLE / 2, backgroundColor: colors.G01 },
  left: { marginLeft: -HOLE / 2 },
  right: { marginRight: -HOLE / 2 },
  dashes: {
    flex: 1,
    height: 0,
    marginHorizontal: spacing.s2,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#FFFFFF66',
  },
  entry: { gap: spacing.s3, padding: spacing.s6, paddingTop: spacing.s3 },
  tick: { alignSelf: 'center', marginRight: spacing.s3 },
}));
