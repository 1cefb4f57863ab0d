import { useRef } from 'react';
import { findNodeHandle, ScrollView, TextInput, View, type ScrollViewProps } from 'react-native';
import { useFocusedInputHandler } from 'react-native-keyboard-controller';
import { scheduleOnRN } from 'react-native-worklets';
import { theme } from '@/ui/theme';
import { useReducedMotion } from '@/ui/timing/useReducedMotion';
import { formScrollStyles } from './formScrollStyles';
import { underButton } from './underButton';

export interface FormScrollViewProps extends ScrollViewProps {
  /** Leaves the height of a header free at the bottom. */
  hasHeader?: boolean;
}

/** Where one writes, from the top of the field. */
interface Caret {
  field: number;
  top: number;
  bottom: number;
}

/**
 * Keeps the focused field in sight. The page around it ends above the keyboard, so whenever the view becomes lower or
 * the focus moves, the field is scrolled into what is left. A note grows with its text: there the line being written
 * counts.
 */
export function FormScrollView({
  hasHeader = false,
  contentContainerStyle,
  onLayout,
  onScroll,
  children,
  ...rest
}: FormScrollViewProps) {
  const isAnimated = useReducedMotion() === false;
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const offset = useRef(0);
  const height = useRef(0);
  const caret = useRef<Caret>(undefined);

  const showFocusedField = () => {
    const field = TextInput.State.currentlyFocusedInput();
    if (!field || !content.current) return;
    field.measureLayout(content.current, (_x, top, _width, fieldHeight) => {
      // Under a field stand its unit and what is wrong with it, and the page's button lies over the bottom.
      const below = hasHeader ? theme.space.headerHeight + theme.space.ctaHeight : theme.space.xxl;
      const fits = fieldHeight + below + theme.space.med <= height.current;
      const line =
        !fits && caret.current?.field === findNodeHandle(field as never) ? caret.current : undefined;
      const lowest = top + (line?.bottom ?? fieldHeight) + below - height.current;
      // The beginning of a field that is higher than the view matters more than its end.
      const highest = top + (line?.top ?? 0) - theme.space.med;
      const target = Math.min(Math.max(offset.current, lowest), Math.max(highest, 0));
      if (target !== offset.current) scrollView.current?.scrollTo({ y: target, animated: isAnimated });
    });
  };
  const follow = (written: Caret) => {
    caret.current = written;
    showFocusedField();
  };
  useFocusedInputHandler(
    {
      onSelectionChange: ({ target, selection: { start, end } }) => {
        'worklet';
        scheduleOnRN(follow, { field: target, top: start.y, bottom: end.y });
      },
    },
    [hasHeader],
  );

  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      contentContainerStyle={formScrollStyles.fill}
      {...rest}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={(event) => {
        const lower = event.nativeEvent.layout.height < height.current;
        height.current = event.nativeEvent.layout.height;
        if (lower) showFocusedField();
        onLayout?.(event);
      }}
    >
      <View
        ref={content}
        onFocus={showFocusedField}
        style={[formScrollStyles.content, hasHeader && underButton, contentContainerStyle]}
      >
        {children}
      </View>
    </ScrollView>
  );
}
