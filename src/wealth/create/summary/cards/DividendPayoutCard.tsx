/*
 * Puts a dividend heading and a smaller explanation beside a drawn bank. The picture is positioned
 * absolutely in the bottom right corner, so it takes no part in the layout, and the texts keep to
 * the left by their own width limit.
 */
import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTranslations } from '@/localisation/context';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import { CardContainer } from './CardContainer';

export function DividendPayoutCard({ isThemeDark }: { isThemeDark?: boolean }) {
  const styles = useStyles();
  const texts = useTranslations().portfolioData.reitPage;
  return (
    <CardContainer isThemeDark={isThemeDark} style={styles.card}>
      <View style={styles.picture}>
        <BankPicture />
      </View>
      <SummaryText role="heading" variant="subtitle2" style={styles.text}>
        {texts.dividendPayoutText}
      </SummaryText>
      <SummaryText variant="caption1" color="B03" style={styles.text}>
        {texts.dividendPayoutSubText}
      </SummaryText>
    </CardContainer>
  );
}

/**
 * The view box equals the size in points, so path units map one to one. Shapes are painted in
 * order: the arch first, then the coin and the building over it.
 */
function BankPicture() {
  const { colors } = useTheme();
  return (
    <SVGExt width={105} height={112} viewBox="0 0 105 112">
      <Path d="M14 112V62a39 39 0 0 1 78 0v50z" fill={colors.primaryContainerLow} />
      <Circle cx={76} cy={42} r={10} fill="#EBCF9C" />
      <Path d="M53 46l29 18H24zM24 102h58v10H24z" fill={colors.B07} />
      <Path d="M29 68h7v30h-7zM43 68h7v30h-7zM56 68h7v30h-7zM70 68h7v30h-7z" fill={colors.B03} />
    </SVGExt>
  );
}

/**
 * The minimum height matches the picture's 112, so short texts can't leave the card lower than the
 * drawing.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { minHeight: 112, gap: spacing.s2, padding: spacing.s4 },
  text: { width: '70%' },
  picture: { position: 'absolute', right: 0, bottom: 0 },
}));
