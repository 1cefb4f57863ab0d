/*
 * Holds the steps that are answered in writing. Most of them come from one factory, textStep,
 * which wraps a text field in a ConcernStep and holds back the next step until something is
 * written; ConcernBefore is built by hand because it asks for a type as well as a cause. The
 * answers live in the surrounding react-hook-form context, so these components must be rendered
 * within its provider. Some steps also offer a way to the body map.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AgencyPermissions } from '@/domain/permissions';
import type { TranslationKey } from '@/i18n/i18n';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import { PermissionControl } from '@/modules/PermissionControl/PermissionControl';
import { NavigationService } from '@/navigation/navigationService';
import { Button } from '@/ui/buttons/Button';
import { Select } from '@/ui/fields/Select';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ConcernScreen as Screen, type ConcernValues } from './concernForm';
import type { ConcernStepName } from './concernNavigation';
import { ConcernStep } from './ConcernStep';
import { FurtherQuestion } from './FurtherQuestion';

/**
 * The form fields that hold free text. A step's name must be one of these, so a misspelt field
 * fails to compile.
 */
type TextField =
  'before_concern_note' | 'note' | 'after_concern_note' | 'actions_taken' | 'location_description';

interface AnswerProps {
  name: TextField;
  testID: string;
  question: string;
  placeholder?: string;
  autoFocus?: boolean;
}

/**
 * The question is taken out of the props and used as the spoken label only; showing it is up to
 * the step around it. The other props go on to the input unchanged.
 */
const Answer = ({ question, ...input }: AnswerProps) => (
  <FormNoteInput
    {...input}
    aria-label={question}
    multiline
    returnKeyType="done"
    submitBehavior="blurAndSubmit"
    style={styles.text}
  />
);

/**
 * Offers the body map below a text. Its wording and its target both follow from the number of
 * sites added so far.
 */
function BodyMapLink({ explanation }: { explanation: TranslationKey }) {
  const { t } = useTranslation();
  // The field is undefined until a site has been added, and that counts as none.
  const count = useWatch<ConcernValues, 'body_sites'>({ name: 'body_sites' })?.length ?? 0;
  // With no sites yet, the button goes straight to the picker, as there is nothing to look at.
  // With two, it opens the body map step and its text gives the number 2.
  const open = () => void NavigationService.navigate(count ? Screen.BODY_MAP : Screen.LOCATE_BODY_SITE);
  return (
    <View style={styles.bodyMap}>
      <ThemedText fontWeight="bold">{t(explanation)}</ThemedText>
      <ThemedText regular color="darkGray">
        {t('wellbeing_report.raise_concern.after_body_map_guidance')}
      </ThemedText>
      <Button
        secondary
        testID="body-map-button"
        accessibilityLabel={t('spoken.view_body_map')}
        text={
          count
            ? t('wellbeing_report.raise_concern.view_body_map', { numberOfSites: String(count) })
            : t('wellbeing_report.raise_concern.add_body_map')
        }
        clickHandler={open}
        style={styles.link}
      />
    </View>
  );
}

interface TextStep {
  screen: ConcernStepName;
  question: TranslationKey;
  guidance?: TranslationKey;
  name: TextField;
  testID: string;
  placeholder?: TranslationKey;
  /** Why the body map may help, where it is offered. */
  bodyMap?: TranslationKey;
}

/**
 * Builds a step component from its texts and field. Call it at module level only: a call during
 * render would make a new component type each time, and React would remount the step and lose the
 * focus of its input.
 */
const textStep = ({ screen, question, guidance, name, testID, placeholder, bodyMap }: TextStep) =>
  function ConcernTextStep() {
    const { t } = useTranslation();
    // Watched rather than read once, so that the step renders again and the next button follows
    // the typing. Undefined and empty text both hold it back; a single space is enough to pass.
    const text = useWatch<ConcernValues, TextField>({ name });
    const isLow = useIsLow();
    return (
      <ConcernStep
        screen={screen}
        question={t(question)}
        guidance={guidance && t(guidance)}
        isNextDisabled={!text}
      >
        <Answer
          name={name}
          testID={testID}
          question={t(question)}
          placeholder={placeholder && t(placeholder)}
          // The keyboard would hide the body map, and in a low window the question.
          autoFocus={!bodyMap && !isLow}
        />
        {bodyMap ? (
          <PermissionControl has={AgencyPermissions.BODY_MAPS_FOR_CONCERNS}>
            <BodyMapLink explanation={bodyMap} />
          </PermissionControl>
        ) : null}
      </ConcernStep>
    );
  };

/**
 * Writes to the same field as ConcernDescribe. No flow contains both steps, so neither overwrites
 * the other's answer within one concern.
 */
export const ConcernWhatHappened = textStep({
  screen: Screen.CONCERN_WHAT_HAPPENED,
  question: 'wellbeing_report.raise_concern.what_happened_subtitle',
  name: 'note',
  testID: 'concern_what-happened-note',
  bodyMap: 'wellbeing_report.raise_concern.what_happened_body_map_guidance',
});

/**
 * The accident flow's counterpart to ConcernWhatHappened. It offers no body map, so its input
 * takes the focus at once, except in a low window.
 */
export const ConcernDescribe = textStep({
  screen: Screen.CONCERN_DESCRIBE,
  question: 'wellbeing_report.raise_concern.describe_subtitle',
  guidance: 'wellbeing_report.raise_concern.describe_guidance',
  name: 'note',
  testID: 'concern-describe-note',
});

export const ConcernAfter = textStep({
  screen: Screen.CONCERN_AFTER,
  question: 'wellbeing_report.raise_concern.after_subtitle',
  guidance: 'wellbeing_report.raise_concern.after_guidance',
  name: 'after_concern_note',
  testID: 'concern-after-note',
  bodyMap: 'wellbeing_report.raise_concern.after_body_map_title',
});

export const ConcernActions = textStep({
  screen: Screen.CONCERN_ACTIONS,
  question: 'wellbeing_report.raise_concern.actions_subtitle',
  guidance: 'wellbeing_report.raise_concern.actions_guidance',
  name: 'actions_taken',
  testID: 'concern-actions-note',
});

export const AccidentLocation = textStep({
  screen: Screen.ACCIDENT_LOCATION,
  question: 'wellbeing_report.raise_concern.location_subtitle_new_concern_flow',
  name: 'location_description',
  testID: 'accident-location-note',
  placeholder: 'wellbeing_report.raise_concern.location_description_placeholder',
});

/**
 * The order here is the order in the picker. The literal types are kept so that the label keys can
 * be checked: 'injury' becomes type_accident_injury. A new value needs such a text, and must be
 * allowed by concern_type.
 */
const accidentTypes = [
  'slip_trip_fall',
  'lifting_handling',
  'injury',
  'behaviour',
  'health',
  'property_damage',
  'other',
] as const satisfies ConcernValues['concern_type'][];

/**
 * Asks for the type of accident and for what led to it, both on one screen.
 */
export function ConcernBefore() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<ConcernValues>();
  // The values come back in the order of the names, so the two lists must be kept in step.
  const [type, cause] = useWatch<ConcernValues, ['concern_type', 'before_concern_note']>({
    name: ['concern_type', 'before_concern_note'],
  });
  const question = t('wellbeing_report.raise_concern.before_concern_type_label');
  const causeQuestion = t('wellbeing_report.raise_concern.before_concern_cause_title');
  // Both answers are needed: a type without a cause, or a cause without a type, leaves the next
  // button disabled.
  return (
    <ConcernStep screen={Screen.CONCERN_BEFORE} question={question} isNextDisabled={!type || !cause}>
      <Select
        testID="concern-type-picker"
        accessibilityLabel={question}
        placeholder={t('wellbeing_report.raise_concern.before_concern_type_picker_label')}
        items={accidentTypes.map((value) => ({
          value,
          label: t(`wellbeing_report.raise_concern.type_accident_${value}`),
        }))}
        value={type}
        onChange={(chosen) => setValue('concern_type', chosen as ConcernValues['concern_type'])}
      />
      <FurtherQuestion guidance={t('wellbeing_report.raise_concern.before_concern_cause_guidance')}>
        {causeQuestion}
      </FurtherQuestion>
      <Answer name="before_concern_note" testID="concern-before-note" question={causeQuestion} />
    </ConcernStep>
  );
}

const styles = StyleSheet.create({
  text: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
  bodyMap: { marginTop: theme.space.xs },
  link: { marginTop: theme.space.sm },
});
