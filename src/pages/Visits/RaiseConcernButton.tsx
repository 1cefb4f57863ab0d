/*
 * Renders a red button that takes the carer from a visit to the concerns of its care recipient.
 * Whether it shows depends on one permission held for that recipient. A press looks at the visit
 * as it stands at that moment, then either prompts for a check-in or opens the concerns screen.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { RootState } from '@/state/rootState';
import { promptCheckIn } from '@/state/visit/visitActions';
import { isVisitReadonly } from '@/state/visit/visitSelectors';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

/** In the header of a visit. Where only the early-warning score is recorded, concerns have their own way. */
export const RaiseConcernButton = memo(function RaiseConcernButton({
  careRecipientId,
}: {
  careRecipientId: string;
}) {
  const { t } = useTranslation();
  // The store is taken instead of a selector, so a change in the visit doesn't rerender the
  // button. State therefore has to be read inside the handler, not during render.
  const { dispatch, getState } = useStore<RootState>();
  const isNews2Only = useHasPermission(RecipientPermissionTemplate.NEWS2_SCORES_RECORD, careRecipientId);
  // Compared with false rather than negated: true hides the button, and so would an undefined
  // answer.
  if (isNews2Only !== false) return null;
  const text = t('visit_page.raise_concern.raise_concern');
  const raiseConcern = () => {
    // While the visit is read-only the press ends at the prompt; nothing here goes on to the
    // concerns screen afterwards.
    if (isVisitReadonly(getState())) dispatch(promptCheckIn());
    else NavigationService.navigate(MainStackScreen.CONCERNS, { careRecipientId });
  };
  return (
    <Touchable testID="Raise concern" aria-label={text} onPress={raiseConcern} style={styles.button}>
      <ThemedText
        fontWeight="bold"
        color="red"
        textAlign="right"
        numberOfLines={2}
        maxFontSizeMultiplier={theme.maxFontScale}
        style={styles.text}
      >
        {text}
      </ThemedText>
      <SvgIcon name="AlertIcon" size="lg" iconColour="red" />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  button: {
    flexShrink: 1,
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xxs,
    paddingHorizontal: theme.space.xs,
  },
});
