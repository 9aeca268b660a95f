import { View } from 'react-native';

import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { useTranslations } from '@/localisation/context';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ROWS = [0, 1, 2, 3, 4];

/** Headings of categories while they are loading */
export const CatalogueSkeleton = () =>
  ROWS.map((row) => (
    <View key={row} style={{ height: 92, paddingHorizontal: 16, paddingVertical: 16 }}>
      <CustomContentLoader>
        <TextBox width="45%" height={20} />
        <TextBox y={32} width="80%" height={14} />
      </CustomContentLoader>
    </View>
  ));

export function CatalogueError({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  const { error_text, retry_cta } = useTranslations().select_portfolio;
  return (
    <View style={styles.box}>
      <ErrorDrawing />
      <ZUITextView role="alert" style={styles.text}>
        {error_text}
      </ZUITextView>
      <ZelButton onPress={onRetry}>{retry_cta}</ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  box: { alignItems: 'center', gap: spacing.s4, paddingTop: spacing.s16, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
}));
