import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = {
  CONTAINER: 'CAROUSEL_ITEM_CONTAINER',
  TITLE: 'ITEM_TITLE',
  DESCRIPTION: 'ITEM_DESCRIPTION',
  NOTE: 'ITEM_NOTE',
};

const introItemWidth = deviceUtils.width;

const PICTURE_HEIGHT = 250;
/** Of the longest texts, on the smallest phone. */
const TEXTS_HEIGHT = 210;

export interface IntroPage {
  key: string;
  Image: IconSource;
  title: string;
  description: string;
  note?: string;
}

interface IntroCarouselItemProps {
  item: IntroPage;
  /** The room for it. On short phones the picture leaves some to the texts. */
  height: number;
}

/** A page of the introduction to children's portfolios. */
export function IntroCarouselItem({ item, height }: IntroCarouselItemProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { Image, title, description, note } = item;
  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      {!isTextLarge && (
        <ZUIIcon
          source={Image}
          width={introItemWidth}
          height={Math.min(PICTURE_HEIGHT, height - TEXTS_HEIGHT)}
        />
      )}
      <ZUITextView
        role="heading"
        variant="Price2-Reg"
        maxFontSizeMultiplier={1}
        testID={testIds.TITLE}
        style={styles.title}
      >
        {title}
      </ZUITextView>
      <ZUITextView variant="Body1-Reg" color="B03" testID={testIds.DESCRIPTION} style={styles.text}>
        {description}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.NOTE} style={styles.text}>
        {note}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { alignItems: 'center', width: introItemWidth },
  title: { marginTop: spacing.s8, marginHorizontal: spacing.s8, textAlign: 'center' },
  text: { marginTop: spacing.s4, marginHorizontal: spacing.s10, textAlign: 'center' },
}));
