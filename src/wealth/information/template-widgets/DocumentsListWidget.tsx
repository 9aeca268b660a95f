import { useTranslations } from '@/localisation/context';
import { viewPdf } from '@/services/documents';
import { DocumentsListWidgetTestIds as ids } from '@/shared/help/faqTestIds';
import { useAppDispatch } from '@/store/hooks';
import { addLoaderID, removeLoaderID } from '@/store/ui/slice';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { DocumentDownFilled } from '@/ui/surfaces/templateIcons';
import { Tile } from '@/ui/surfaces/Tile';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { trackDocumentViewClick } from './templateEvents';
import type { DocumentLink, TemplateWidgetProps } from './widget.types';

const LOADER = 'portfolio-document';
const TOAST_OFFSET = 80;

/** Documents that open in the phone's own viewer. */
export function DocumentsListWidget({ data, header, portfolioType, style }: TemplateWidgetProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const open = useOpenDocument();
  if (!data?.links || !header) return null;
  return (
    <Tile spacingType="default" testID={ids.CONTAINER} style={style}>
      <ZUITextView variant="LabelCaps-Regular-Md" testID={ids.TITLE} style={header.style}>
        {header.title}
      </ZUITextView>
      {data.links.map((link, index) => (
        <AnimatedRipple
          key={index}
          role="button"
          aria-label={undefined}
          showRipple={false}
          testID={ids.LINK}
          style={styles.link}
          onPress={() => {
            trackDocumentViewClick(portfolioType, link.url);
            return open(link);
          }}
        >
          <ZUITextView
            variant="Body-Bolder-Md"
            color="materialOnSurfaceVariant"
            numberOfLines={1}
            testID={ids.LINK_LABEL}
            style={[styles.label, data.labelStyle]}
          >
            {link.label}
          </ZUITextView>
          <DocumentDownFilled width={12} color={colors.neutralNeutral} testID={ids.DOWNLOAD_ICON} />
        </AnimatedRipple>
      ))}
    </Tile>
  );
}

function useOpenDocument() {
  const dispatch = useAppDispatch();
  const { general, errors } = useTranslations();
  const tell = (text: string) => ZUIToast.show(text, { type: 'error', bottomOffset: TOAST_OFFSET });
  return async ({ url, label }: DocumentLink) => {
    if (!url) return tell(errors.unknown_error_text);
    dispatch(addLoaderID({ id: LOADER, loaderTheme: 'light' }));
    await viewPdf(
      url,
      `${label}.pdf`,
      general.android_storage_permission_title_caption,
      general.android_storage_permission_message_text,
      () => {},
      () => tell(errors.unknown_error_text),
      () => tell(general.android_storage_permission_message_text),
    );
    return dispatch(removeLoaderID(LOADER));
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, marginTop: spacing.s2 },
  label: { flexShrink: 1 },
}));
