/*
 * Lists documents in a tile and opens the one that is pressed. A press is first tracked and then
 * handed to the function from useOpenDocument, which puts a loader into the store, waits for
 * viewPdf and takes the loader out again. Failures reach the customer as toasts.
 */
import { createIcon } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { viewPdf } from '@/services/documents';
import { useAppDispatch } from '@/store/hooks';
import { addLoaderID, removeLoaderID } from '@/store/ui/slice';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { Tile } from '@/ui/surfaces/Tile';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { trackDocumentViewClick } from './templateEvents';
import { DocumentsListWidgetTestIds as ids } from './testIds';
import type { DocumentLink, TemplateWidgetProps } from './widget.types';

const DocumentDownFilled = createIcon(
  'M6 2H14L20 8V20A2 2 0 0 1 18 22H6A2 2 0 0 1 4 20V4A2 2 0 0 1 6 2ZM11 9V14.2L9.1 12.3 7.7 13.7 12 18 16.3 13.7 14.9 12.3 13 14.2V9Z',
);

/**
 * One id serves for adding and removing the loader; the two must match, or the loader would stay
 * in the store.
 */
const LOADER = 'portfolio-document';
/**
 * Passed as bottomOffset to the error toasts of this widget.
 */
const TOAST_OFFSET = 80;

/** Documents that open in the phone's own viewer. */
export function DocumentsListWidget({ data, header, portfolioType, style }: TemplateWidgetProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const open = useOpenDocument();
  // An empty list of links passes this check and leaves a tile with just its title; a missing list
  // or header draws nothing.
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
            // Tracking comes before opening, so a press counts even if the link has no url and
            // ends in an error toast.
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

/**
 * Returns the opener instead of opening by itself, because dispatch and the translations come from
 * hooks, which can't be called inside a press handler.
 */
function useOpenDocument() {
  const dispatch = useAppDispatch();
  const { general, errors } = useTranslations();
  const tell = (text: string) => ZUIToast.show(text, { type: 'error', bottomOffset: TOAST_OFFSET });
  return async ({ url, label }: DocumentLink) => {
    // Stands ahead of the loader, so this early way out leaves none behind.
    if (!url) return tell(errors.unknown_error_text);
    dispatch(addLoaderID({ id: LOADER, loaderTheme: 'light' }));
    // The file name is the label with its ending, so "Factsheet" becomes "Factsheet.pdf". Of the
    // three callbacks the first does nothing, the second shows the general error, and the third
    // repeats the text about the storage permission.
    await viewPdf(
      url,
      `${label}.pdf`,
      general.android_storage_permission_title_caption,
      general.android_storage_permission_message_text,
      () => {},
      () => tell(errors.unknown_error_text),
      () => tell(general.android_storage_permission_message_text),
    );
    // Waits for the promise of viewPdf, so the loader covers the whole call.
    return dispatch(removeLoaderID(LOADER));
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, marginTop: spacing.s2 },
  label: { flexShrink: 1 },
}));
