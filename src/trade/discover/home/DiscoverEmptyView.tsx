/*
 * Fills the space of content that failed to load with a drawing, a caption, a description and a
 * reload button. It keeps no state: the caller passes the reload and decides when to swap this
 * view for the content. The press is wrapped in a function of its own, so the button's arguments
 * don't reach the callback, and just the caption sits inside the announcing wrapper.
 */
import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { useActTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { EmptyView } from '@/ui/feedback/EmptyView';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** In place of a tab that couldn't be loaded. */
export function DiscoverEmptyView({ onReload }: { onReload: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useActTranslations().discover_empty_screen;
  return (
    <EmptyView
      image={ErrorDrawing}
      imageHeight={152}
      buttonText={texts.reload_cta}
      style={styles.page}
      btnContainerStyle={styles.button}
      onButtonPress={() => onReload()}
    >
      <Announced>
        <AppText centered variant="subtitle2" color={colors.B01}>
          {texts.caption}
        </AppText>
      </Announced>
      <AppText centered variant="caption1" color={colors.B03}>
        {texts.description_text}
      </AppText>
    </EmptyView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1, paddingTop: spacing.s16 },
  button: { marginTop: spacing.s3 },
}));
