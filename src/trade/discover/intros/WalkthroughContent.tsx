import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useTopInset } from '@/ui/bars/useTopInset';
import { PageCross } from '@/ui/press/PageCross';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { walkthroughTestIDs as testIDs } from './walkthroughTestIDs';

interface Size {
  width?: number;
  height?: number;
}

interface WalkthroughContentProps {
  title: string;
  description: string;
  image: ComponentType<Size & { testID?: string }>;
  imageStyles?: Size;
  points: readonly string[];
  /** One for each point. */
  icons: readonly IconComponent[];
  ctaText: string;
  onCrossPress: () => void;
  onGetStartedPress: () => void;
}

export function WalkthroughContent({
  title,
  description,
  image: Image,
  imageStyles,
  points,
  icons,
  ctaText,
  onCrossPress,
  onGetStartedPress,
}: WalkthroughContentProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const paddingTop = useTopInset();
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <View testID={testIDs.CONTAINER} style={{ flex: 1, paddingTop, paddingBottom }}>
      <PageCross size={16} style={styles.cross} onPress={onCrossPress} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image {...imageStyles} testID={testIDs.IMAGE} />
        <View style={styles.words}>
          <ZUITextView
            role="heading"
            variant="Price3-Reg"
            testID={testIDs.TITLE}
            style={styles.centred}
          >
            {title}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
            {description}
          </ZUITextView>
        </View>
        <View style={styles.points}>
          {points.map((point, index) => {
            const Icon = icons[index];
            return (
              <View key={point} testID={testIDs.ITEM_CONTAINER} style={styles.point}>
                {Icon && <Icon color={colors.B01} />}
                <ZUITextView variant="Body2-Reg" color="B01" style={styles.pointText}>
                  {point}
                </ZUITextView>
              </View>
            );
          })}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <ZUIButton size="large" testID={testIDs.GET_STARTED_CTA} onPress={onGetStartedPress}>
          {ctaText}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  cross: { alignSelf: 'flex-end', width: 48, height: 48 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s6,
  },
  words: { gap: spacing.s2 },
  centred: { textAlign: 'center' },
  points: {
    alignSelf: 'stretch',
    gap: spacing.s5,
    padding: spacing.s5,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  pointText: { flex: 1 },
  footer: { padding: spacing.s4 },
}));
