import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface MarkedTextProps extends Pick<ComponentProps<typeof ZUITextView>, 'style'> {
  text: string;
  values?: Record<string, string>;
  isSmall?: boolean;
}

/** An instruction with its tags and placeholders. */
export function MarkedText({ text, values, isSmall = false, style }: MarkedTextProps) {
  const bold = isSmall ? 'Caption1-Semi' : 'Sub3-Semi';
  return (
    <ZUITextView variant={isSmall ? 'Caption1-Reg' : 'Body2-Reg'} color="B01" style={style}>
      <Interpolate
        str={text}
        values={values}
        components={{
          Bold: <ZUITextView variant={bold} color="B01" />,
          HighLight: <ZUITextView variant={bold} color="B01" style={styles.underlined} />,
          Underline: <Text style={styles.underlined} />,
        }}
      />
    </ZUITextView>
  );
}

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
