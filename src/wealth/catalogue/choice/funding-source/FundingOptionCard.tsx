/*
 * Draws one funding option as a card: a radio button with icon, caption, tag and description and,
 * for SRS, a row of text links under it. The card holds no state; the selection comes in as a prop
 * and presses go out through callbacks. Wording and icon are looked up by `fundSource`, while test
 * IDs are built from the portfolio `type`. An option whose creation is disabled can still be
 * selected: here the flag just changes the colour of the inline link and adds the one to the
 * existing portfolio.
 */
import { View } from 'react-native';

import { Bank } from '@/forms-charts/icons/Bank';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { selectFundSourceTestIDs as testIds } from '@/shared/portfolios/srsTestIds';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { FundingOption } from '@/wealth/catalogue/choice/params';

/**
 * Keyed by `fundSource`: a new source needs an icon here and an entry in `fund_options` of the
 * translations.
 */
const ICONS = { CASH: CashDollarStack, SRS: Bank };

interface FundingOptionCardProps {
  option: FundingOption;
  isSelected: boolean;
  onSelect: () => void;
  /**
   * Serves two places: the link inside the description and the button under the radio.
   */
  onLearn: () => void;
  /** Of an option that can't be created, since the customer has the portfolio. */
  onShowExisting: () => void;
}

/** One way to fund a portfolio. */
export function FundingOptionCard({
  option: { type, fundSource, tags, isPortfolioCreationDisabled },
  isSelected,
  onSelect,
  onLearn,
  onShowExisting,
}: FundingOptionCardProps) {
  const styles = useStyles();
  const texts = useTranslations().fund_source_screen;
  // The entry is destructured at once, so a `fundSource` without texts throws while rendering.
  const { caption, description } = texts.fund_options[fundSource];
  // For the finger only: a radio button can't hold a link. Others find it as "Learn more" under the button.
  const learn = (
    <ZUITextView
      role={undefined}
      variant="Caption1-Reg"
      color={isPortfolioCreationDisabled ? 'B04' : 'B07'}
      onPress={onLearn}
    />
  );
  // `as const` keeps `textVariant` a literal type; a plain object would widen it to `string`. Both
  // link buttons spread this.
  const link = { textVariant: 'Caption2-Semi', labelStyle: styles.link } as const;
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <AnimatedRipple
        role="radio"
        aria-label={undefined}
        aria-checked={isSelected}
        throttleTime={0}
        scaleOnPress={false}
        testID={testIds.OPTION + type}
        style={styles.option}
        onPress={onSelect}
      >
        <ZUIIcon source={ICONS[fundSource]} size={20} color="B01" />
        <View style={styles.texts}>
          <View style={styles.caption}>
            <ZUITextView variant="Sub3-Semi" testID={testIds.OPTION_CAPTION}>
              {caption}
            </ZUITextView>
            <ZUITextView upperCase variant="Label4-Wide" color="G02">
              {tags?.[0]?.label}
            </ZUITextView>
          </View>
          <ZUITextView variant="Caption1-Reg" color="B03">
            <Interpolate str={description} components={{ learn }} />
          </ZUITextView>
        </View>
        <View style={styles.mark}>
          {isSelected && (
            <ZUIIcon
              source={CheckFilled}
              size={18}
              color="B07"
              testID={testIds.SELECTED_ICON + type}
            />
          )}
        </View>
      </AnimatedRipple>
      {/* Beside the radio button, where a screen reader can reach them. */}
      {fundSource === 'SRS' && (
        <View style={styles.links}>
          <ZUITextButton {...link} onPress={onLearn}>
            {texts.learn_more_cta}
          </ZUITextButton>
          {isPortfolioCreationDisabled && (
            <ZUITextButton {...link} onPress={onShowExisting}>
              {texts.exists_cta}
            </ZUITextButton>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * `selected` comes after `card` in the style array, so its border colour wins. `mark` is as wide
 * as the check icon, 18, and keeps that width when no check is drawn, so the texts don't reflow as
 * the selection moves. The negative top margin of `links` takes back part of the option's bottom
 * padding.
 */
const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    overflow: 'hidden',
  },
  selected: { borderColor: colors.B07 },
  option: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s4 },
  texts: { flex: 1, gap: spacing.s1 },
  caption: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
  mark: { width: 18 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s4,
    paddingLeft: spacing.s12,
    paddingRight: spacing.s4,
    paddingBottom: spacing.s3,
    marginTop: -spacing.s2,
  },
  link: { textDecorationLine: 'underline' },
}));
