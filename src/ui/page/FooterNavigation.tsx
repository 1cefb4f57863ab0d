import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  onChevronLeft?(): void;
  onChevronRight?(): void;
  isChevronLeftDisabled?: boolean;
  isChevronRightDisabled?: boolean;
  /** Where the right arrow leads. */
  nextScreenName?: string;
  /** On the last step. */
  displaySubmitButton?: boolean;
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
  return (
    <View style={[styles.footer, useIsLow() && styles.low]}>
      <FooterNavigationButton
        leads="back"
        testID="footer-nav-chevron-back"
        accessibilityLabel="Navigate to previous"
        disabled={isChevronLeftDisabled}
        onClick={onChevronLeft}
      />
      <FooterNavigationButton
        leads="forward"
        testID="footer-nav-chevron-forward"
        accessibilityLabel="Navigate to next"
        disabled={isChevronRightDisabled || displaySubmitButton}
        onClick={onChevronRight}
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
        <View style={styles.rest}>
          <I18nText i18n="navigation.footer.next" fontWeight="bold" color={theme.neutral[5]} />
          <ThemedText regular fontSize="medium" color="darkGray">
            {nextScreenName}
          </ThemedText>
        </View>
      )}
    </View>
  );
}

interface ButtonProps {
  leads: 'back' | 'forward';
  testID: string;
  accessibilityLabel: string;
  disabled: boolean;
  onClick?(): void;
}

function FooterNavigationButton({ leads, disabled, onClick, ...names }: ButtonProps) {
  const isMain = leads === 'forward' && !disabled;
  return (
    <Button
      {...names}
      primary={isMain}
      secondary={!isMain}
      disabled={disabled}
      clickHandler={onClick}
      icon={
        <SvgIcon
          name={leads === 'back' ? 'ChevronLeft' : 'ChevronRight'}
          iconColour={isMain ? 'white' : disabled ? 'gray' : 'darkTeal'}
        />
      }
    />
  );
}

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
  rest: { flex: 1, marginLeft: theme.space.xs },
});
