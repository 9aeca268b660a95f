/*
 * Shows one label with its value and, if the data allows it, a button that copies the value.
 */
import { CopyFilled } from '@/forms-charts/icons/CopyFilled';
import { useTranslations } from '@/localisation/context';
import { copyText } from '@/platform/clipboard';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { Tile } from '@/ui/surfaces/Tile';

import { Fact } from './KeyValueWidget';
import type { TemplateWidgetProps } from './widget.types';

/** One fact in a tile of its own. */
export function TileWidget({ data, style }: TemplateWidgetProps) {
  const { copied_text, copy_cta } = useTranslations().general;
  if (!data) return null;
  // With the empty default, Fact still draws a line for a missing value, and copy has a string to
  // pass on.
  const { label, value = '', isCopyable } = data;
  // The toast depends on the result of copyText, so a false result shows no message.
  const copy = async () => {
    if (await copyText(value)) ZUIToast.show(copied_text, { type: 'success' });
  };
  return (
    <Tile style={[{ flex: 1 }, style]}>
      <Fact entry={{ label, value }} />
      {isCopyable && (
        <ZUIIconButton
          icon={CopyFilled}
          size={16}
          aria-label={copy_cta}
          style={{ position: 'absolute', top: 12, right: 12 }}
          onPress={copy}
        />
      )}
    </Tile>
  );
}
