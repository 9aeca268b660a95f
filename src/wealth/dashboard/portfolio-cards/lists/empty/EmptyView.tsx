import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { EmptyContent } from './getEmptyContent';

const testIds = addPackage({
  EMPTY_VIEW_CONTAINER: 'empty_view_container',
  EMPTY_VIEW_TEXT: 'empty_view_text',
  EMPTY_VIEW_DESCRIPTION: 'empty_view_description',
  EXPLORE_CTA: 'explore_cta',
});

interface EmptyViewProps extends EmptyContent {
  /** Instead of "Explore" */
  ctaText?: string;
  onPress: () => void;
}

/** What stands where a list has no portfolios yet. */
export function EmptyView({ caption, description, ctaText, onPress }: EmptyViewProps) {
  const styles = useStyles();
  const { explore_cta } = useTranslations().grouped_portfolios_tab;
  return (
    <View style={styles.block} testID={testIds.EMPTY_VIEW_CONTAINER}>
      <EmptyDrawing />
      <ZUITextView
        role="heading"
        variant="Price4-Reg"
        style={[styles.text, styles.caption]}
        testID={testIds.EMPTY_VIEW_TEXT}
      >
        {caption}
      </ZUITextView>
      <ZUITextView
        variant="Body2-Reg"
        color="B03"
        style={styles.text}
        testID={testIds.EMPTY_VIEW_DESCRIPTION}
      >
        {description}
      </ZUITextView>
      <ZUIButton
        uppercase
        textVariant="Label2-Wide"
        containerStyle={styles.button}
        testID={testIds.EXPLORE_CTA}
        onPress={onPress}
      >
        {ctaText ?? explore_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { alignItems: 'center', gap: spacing.s2, padding: spacing.s10 },
  caption: { marginTop: spacing.s4 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s4 },
}));
