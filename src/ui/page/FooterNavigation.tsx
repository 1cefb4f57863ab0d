/*
 * Draws a bar with a back button and, beside it, either a submit button or a wide forward button.
 * The component keeps no state: the parent decides what is disabled, which step comes next and
 * what each press does. The forward button is a component of its own, because it shows two lines
 * of text and an icon in a shared colour.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  onChevronLeft?(): void;
  onChevronRight?(): void;
  isChevronLeftDisabled?: boolean;
  /**
   * Holds for whichever button stands on the right, so it blocks submitting as well as going
   * forward.
   */
  isChevronRightDisabled?: boolean;
  /** Where the way forward leads. */
  nextScreenName?: string;
  /** On the last step. */
  displaySubmitButton?: boolean;
  /**
   * Needed together with `displaySubmitButton`: with the flag alone, the forward button stays in
   * place but disabled, so the last step cannot be left by it.
   */
  handleSubmit?(): void;
}

/** Under each step of a long form: back, forward, and what comes next. */
export function FooterNavigation({
  onChevronLeft,
  onChevronRight,
  isChevronLeftDisabled = false,
  isChevronRightDisabled = false,
  nextScreenName,
  displaySubmitButton = false,
  handleSubmit,
}: Props) {
  const { t } = useTranslation();
  // Both hooks are called on every render, in the same order; neither may be moved behind a
  // condition.
  return (
    <View ref={useUncovered()} style={[styles.footer, useIsLow() && styles.low]}>
      <Button
        secondary
        testID="footer-nav-chevron-back"
        accessibilityLabel={t('spoken.navigate_previous')}
        disabled={isChevronLeftDisabled}
        clickHandler={onChevronLeft}
        icon={<SvgIcon name="ChevronLeft" iconColour={isChevronLeftDisabled ? 'gray' : 'darkTeal'} />}
      />
      {displaySubmitButton && handleSubmit ? (
        <Button
          primary
          testID="footer-navigation-submit"
          text={t('global.submit')}
          disabled={isChevronRightDisabled}
          clickHandler={handleSubmit}
          style={styles.rest}
        />
      ) : (
        <NextButton
          nextScreenName={nextScreenName}
          disabled={isChevronRightDisabled || displaySubmitButton}
          onPress={onChevronRight}
        />
      )}
    </View>
  );
}

interface NextButtonProps {
  nextScreenName?: string;
  disabled: boolean;
  onPress?(): void;
}

/**
 * The label replaces the visible texts for a screen reader, so the name of the next screen is
 * given again as the value text. Without a name, only the translated word is shown.
 */
function NextButton({ nextScreenName, disabled, onPress }: NextButtonProps) {
  const { t } = useTranslation();
  // Texts and icon share this colour; it has to change together with the background, which turns
  // light grey when disabled.
  const colour = disabled ? 'darkGray' : 'white';
  return (
    <Touchable
      testID="footer-nav-chevron-forward"
      aria-label={t('spoken.navigate_next')}
      aria-valuetext={nextScreenName}
      disabled={disabled}
      onPress={onPress}
      style={[styles.next, disabled && styles.disabled]}
    >
      <View style={styles.rest}>
        <I18nText i18n="navigation.footer.next" fontWeight="bold" color={colour} />
        {nextScreenName ? (
          <ThemedText regular fontSize="medium" color={colour}>
            {nextScreenName}
          </ThemedText>
        ) : null}
      </View>
      <SvgIcon name="ChevronRight" iconColour={colour} />
    </Touchable>
  );
}

/**
 * `low` narrows only the space above and below, as the vertical padding wins over the general one
 * and the sides keep theirs. `next` has a minimum height, not a fixed one, so two lines of large
 * text can make it taller.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    padding: theme.space.med,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderTopWidth: theme.borderWidths.default,
  },
  low: { paddingVertical: theme.space.xs },
  rest: { flex: 1 },
  next: {
    flex: 1,
    minHeight: theme.space.ctaHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingLeft: theme.space.lg,
    paddingRight: theme.space.med,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.colors.darkTeal,
    borderWidth: theme.borderWidths.default,
    borderColor: 'transparent',
    borderRadius: theme.space.ctaHeight / 2,
  },
  disabled: { backgroundColor: theme.colors.lightGray },
});
