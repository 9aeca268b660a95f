/*
 * Stacks a picture, a heading and a description in a centred column. It holds no state and shows
 * the picture and both texts just as the caller passes them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface InterestMessageProps {
  picture: ReactNode;
  title: string;
  description: string;
}

/** A picture and a few words in the middle of the page. */
export function InterestMessage({ picture, title, description }: InterestMessageProps) {
  const styles = useStyles();
  return (
    <View style={styles.message}>
      {picture}
      <TextView role="heading" variant="Headline-Regular-Md" style={styles.text}>
        {title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={styles.text}>
        {description}
      </TextView>
    </View>
  );
}

/**
 * Centring down the page depends on `flex: 1`, which stretches the block over the height its
 * parent offers.
 */
const useStyles = makeStyles(({ spacing }) => ({
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
  },
  text: { textAlign: 'center' },
}));
