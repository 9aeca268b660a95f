import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate, type Values } from '@/localisation/interpolate';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { ZUIBottomSheet } from './ZUIBottomSheet';

export type InfoModalType = keyof ReturnType<typeof useActTranslations>['info_modal'];

interface InfoModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** Names the texts that count where `caption` or `description` is missing. */
  type?: InfoModalType;
  caption?: string;
  description?: string | (() => ReactNode);
  /** For the placeholders of the type's description. */
  values?: Values;
  descriptionConfig?: { style?: StyleProp<TextStyle> };
  allowContentScroll?: boolean;
  testID?: string;
}

/** Explains one term. */
export function InfoModal({
  type,
  caption,
  description,
  values,
  descriptionConfig,
  allowContentScroll = false,
  ...sheet
}: InfoModalProps) {
  const { info_modal } = useActTranslations();
  const isTextLarge = useLargeText();
  const texts: { caption?: string; description?: string } = type ? info_modal[type] : {};
  return (
    <ZUIBottomSheet
      {...sheet}
      title={caption || texts.caption}
      scrollViewProps={{ scrollEnabled: allowContentScroll || isTextLarge }}
    >
      {typeof description === 'function' ? (
        description()
      ) : (
        <ZUITextView style={descriptionConfig?.style}>
          {description || interpolate(texts.description, values)}
        </ZUITextView>
      )}
    </ZUIBottomSheet>
  );
}
