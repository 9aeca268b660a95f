import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Card } from './Card';

interface ReviewBodyProps {
  note: string;
  /** What each tag of the note opens. */
  links: Record<string, () => void>;
  buttonText: string;
  isSending?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A page of the review: a card to read, a note under it and the button that confirms it. */
export function ReviewBody({
  note,
  links,
  buttonText,
  isSending,
  onPress,
  children,
}: ReviewBodyProps) {
  const styles = useStyles();
  const components = Object.fromEntries(
    Object.entries(links).map(([tag, open]) => [
      tag,
      <TextView
        key={tag}
        role="link"
        variant="Body-Regular-Sm"
        color="primaryPrimary"
        style={styles.link}
        onPress={open}
      />,
    ]),
  );
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Card>{children}</Card>
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
          <Interpolate str={note} components={components} />
        </TextView>
      </ScrollView>
      <ActionBar>
        <ZelButton
          size="large"
          showLoader={isSending}
          containerStyle={styles.button}
          onPress={onPress}
        >
          {buttonText}
        </ZelButton>
      </ActionBar>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, padding: spacing.s4 },
  link: { textDecorationLine: 'underline' },
  button: { flex: 1 },
}));
