import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIModal, type ZUIModalProps } from './ZUIModal';

/** The first generation's sheet: its content on a surface that rises from the bottom edge. */
export function ZUIBottomSheet({ style, modalStyle, ...rest }: ZUIModalProps) {
  const styles = useStyles({ theme: rest.theme });
  return (
    <ZUIModal
      placement="bottom"
      {...rest}
      style={[styles.surface, style]}
      modalStyle={[styles.area, modalStyle]}
    />
  );
}

const useStyles = makeStyles(({ radius }) => ({
  surface: {
    borderRadius: 0,
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    marginHorizontal: 0,
  },
  area: { margin: 0, justifyContent: 'flex-end' },
}));
