import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { ZUITextButton, type ZUITextButtonProps } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** At the foot of a section: leads to the whole of what the section shows a part of. */
export function MoreButton(props: ZUITextButtonProps) {
  const styles = useStyles();
  return (
    <ZUITextButton
      upperCase
      size="small"
      icon={ArrowRight}
      iconAlignment="right"
      containerStyle={styles.button}
      {...props}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  button: { alignSelf: 'flex-end', marginTop: spacing.s3 },
}));
