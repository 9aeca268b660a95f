/*
 * Lays the dark mask over the picture, with a heading and an instruction on top. The mask sits at
 * depth -1, between the camera or photo at -2 and the texts.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Announced } from '@/ui/feedback/Announced';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import type { MaskProps } from './masks';

/**
 * The scanner replaces `info_text` with the instruction of the moment; `caption` also describes
 * the photo to screen readers.
 */
export interface ScannerTexts {
  caption: string;
  info_text: string;
}

interface MaskComponentProps {
  /** The live picture shows faintly through the dark. */
  isCameraView: boolean;
  strings: ScannerTexts;
  mask: ComponentType<MaskProps>;
}

export function MaskComponent({ isCameraView, strings, mask: Mask }: MaskComponentProps) {
  const { colors, spacing } = useTheme();
  // The heading's distance from the top grows with the screen: a height of 800 gives a margin of
  // 80.
  const { height } = useFrame();
  // Goes to the layer and, as `fillOpacity`, to the mask. Where both take effect, 0.9 twice leaves
  // the dark at 0.81.
  const opacity = isCameraView ? 0.9 : 1;
  return (
    <>
      <ZUITextView
        role="heading"
        variant="Sub2-Semi"
        color="materialSurface"
        style={[styles.text, { marginTop: height / 10 }]}
      >
        {strings.caption}
      </ZUITextView>
      <Announced onlyChanges>
        <ZUITextView
          variant="Caption1-Reg"
          color="materialSurface"
          style={[styles.text, { marginTop: spacing.s1 }]}
        >
          {strings.info_text}
        </ZUITextView>
      </Announced>
      <View style={[StyleSheet.absoluteFill, { zIndex: -1, opacity }]}>
        <Mask width="100%" height="100%" color={colors.B01} fillOpacity={opacity} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { width: '80%', alignSelf: 'center', textAlign: 'center' },
});
