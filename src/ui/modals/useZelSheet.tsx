import { makeStyles } from '@/ui/theme/useTheme';

import { SheetTitleBar } from './SheetTitleBar';
import type { ZUIModalProps } from './ZUIModal';

/** What the sheets of the second generation hand to those of the first, with a title bar of their own. */
export function useZelSheet({
  title,
  titleTextVariant = 'Title-Regular-Lg',
  showCloseBtn = true,
  closeButtonColor,
  closeBtnTestID,
  titleBarStyle,
  ...rest
}: ZUIModalProps): ZUIModalProps {
  const styles = useStyles({ theme: rest.theme });
  const onClose = showCloseBtn ? rest.onDismiss : undefined;
  return {
    style: styles.surface,
    label: title,
    header: (title || onClose) && (
      <SheetTitleBar
        title={title}
        variant={titleTextVariant}
        color="materialOnSurface"
        onClose={onClose}
        closeButtonColor={closeButtonColor}
        closeBtnTestID={closeBtnTestID}
        style={titleBarStyle}
      />
    ),
    ...rest,
    showTitleBar: false,
  };
}

const useStyles = makeStyles(({ spacing }) => ({ surface: { paddingHorizontal: spacing.s4 } }));
