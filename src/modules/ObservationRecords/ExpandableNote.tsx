/*
 * Shows a note cut to a few lines and offers to open it only if something is really cut off. It
 * lays the text out twice, once visibly and once unseen at full length, and compares the two
 * heights. Until both are measured the note counts as short.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  note: string;
  numberOfLines?: number;
}

/** A long note shows its beginning, and all of it when pressed. */
export function ExpandableNote({ note, numberOfLines = 1 }: Props) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const [fullHeight, setFullHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(0);
  // The extra point absorbs small differences in layout: 20 against 20.5 is short, 20 against 40
  // is long.
  const isLong = cutHeight > 0 && fullHeight > cutHeight + 1;
  const content = (
    <>
      <ThemedText
        regular
        color="darkGray"
        numberOfLines={isExpanded ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => {
          // Storing the expanded height would make both heights equal, and the means to fold the
          // note would vanish.
          if (!isExpanded) setCutHeight(nativeEvent.layout.height);
        }}
      >
        {note}
      </ThemedText>
      {/* The whole note, unseen: only its height tells everywhere whether a part of it is missing above. */}
      <View aria-hidden style={styles.measured}>
        <ThemedText regular onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}>
          {note}
        </ThemedText>
      </View>
    </>
  );
  // The change of wrapper remounts the content, but the heights live in this component and survive
  // it.
  if (!isLong) return <View>{content}</View>;
  return (
    <Touchable aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
      {content}
      <ThemedText fontWeight="bold" color="darkTeal">
        {t(
          isExpanded
            ? 'wellbeing_report.vital_signs.notes_show_less'
            : 'wellbeing_report.vital_signs.notes_show_more',
        )}
      </ThemedText>
    </Touchable>
  );
}

/**
 * Absolute, so the copy adds no height; `left` and `right` give it the full width, so it wraps
 * like the visible text.
 */
const styles = StyleSheet.create({
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
