/*
 * Holds the steps for category, its description, severity and privacy. Each watches its own field,
 * shows it in a ConcernStep and keeps the next button disabled while the field is empty. Choices
 * are written to the surrounding form with setValue and then tracked for analytics. The category
 * matters most, since changing it can drop the answers given so far.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ConcernType } from '@/domain/concerns';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import AnalyticsService from '@/services/vendors/analytics';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { RadioItem } from '@/ui/fields/RadioItem';
import { theme } from '@/ui/theme';
import { ConcernScreen, type ConcernValues } from './concernForm';
import { isAccidentOrIncident } from './concernNavigation';
import { ConcernStep } from './ConcernStep';

type Severity = NonNullable<ConcernValues['severity']>;
type Privacy = NonNullable<ConcernValues['privacy']>;

/**
 * Listed in the order in which they are shown, here and in OldSeveritySelection.
 */
export const severities: Severity[] = ['HIGH', 'MEDIUM', 'LOW'];
const privacies: Privacy[] = ['private', 'public'];

export function ConcernTypeSelection() {
  const { t } = useTranslation();
  const { getValues, reset, setValue } = useFormContext<ConcernValues>();
  const category = useWatch<ConcernValues, 'concern_category'>({ name: 'concern_category' });
  // Puts the form back to its default values but keeps a concern private if it was.
  const dropAnswers = () => {
    // Has to be read before the reset, which would put the default in its place.
    const isPrivate = getValues('privacy') === 'private';
    reset();
    // Whom it is about may read it otherwise, where concerns are public unless the carer says more.
    if (isPrivate) setValue('privacy', 'private');
  };
  // Handles a press on a category, including the one already chosen.
  const choose = (chosen: ConcernType) => {
    // Without this, pressing the chosen category again would wipe the answers, unless it is
    // accident or incident.
    if (chosen === category) return;
    // Answers survive only a change between accident and incident, which share their steps. From
    // 'accident' to 'other' they are dropped, and so they are from 'medication' to
    // 'skin_integrity'. The first choice of all resets the form too, as an undefined category is
    // neither accident nor incident.
    if (!isAccidentOrIncident(chosen) || !isAccidentOrIncident(category)) dropAnswers();
    // Must follow the reset, or the new category would be lost with the other answers.
    setValue('concern_category', chosen);
    void AnalyticsService.track(`Select concern category ${chosen}`, { concern_category: chosen });
  };
  const question = t('wellbeing_report.raise_concern.type_title');
  return (
    <ConcernStep
      screen={ConcernScreen.TYPE_SELECTION}
      question={question}
      hasFewAnswers
      isNextDisabled={!category}
    >
      <RadioGroup value={category} accessibilityLabel={question} style={styles.answers}>
        {Object.values(ConcernType).map((value) => {
          const title = t(`wellbeing_report.raise_concern.type_${value}`);
          return (
            <RadioItem key={value} testID={title} value={value} title={title} onPress={() => choose(value)} />
          );
        })}
      </RadioGroup>
    </ConcernStep>
  );
}

/**
 * Part of the flow for the category 'other' only. toConcern leaves the text out for any other
 * category, even if the form still holds it.
 */
export function ConcernTypeDescription() {
  const { t } = useTranslation();
  const description = useWatch<ConcernValues, 'concern_category_description'>({
    name: 'concern_category_description',
  });
  return (
    <ConcernStep
      screen={ConcernScreen.TYPE_DESCRIPTION}
      question={t('concerns.concern_type_description.concern_type')}
      guidance={t('concerns.concern_type_description.describe_concern_type')}
      isNextDisabled={!description}
    >
      <FormNoteInput
        name="concern_category_description"
        testID="the description text input"
        aria-label={t('concerns.concern_type_description.concern_type')}
        placeholder={t('concerns.concern_type_description.describe_your_concern')}
        maxLength={25}
        returnKeyType="done"
        autoFocus
      />
    </ConcernStep>
  );
}

export function SeveritySelection() {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<ConcernValues>();
  const severity = useWatch<ConcernValues, 'severity'>({ name: 'severity' });
  // Stores the severity first, then tracks it along with what else is known.
  const choose = (chosen: Severity) => {
    setValue('severity', chosen);
    // Read at the moment of the press, without making the step render again when these fields
    // change. Privacy is asked after severity, so it is often still undefined here.
    const { concern_category, privacy } = getValues();
    const properties = { concern_category, privacy, severity: chosen };
    void AnalyticsService.track(`Select concern severity ${chosen}`, properties);
  };
  const question = t('wellbeing_report.raise_concern.severity_title_new_skin_integrity_flow');
  return (
    <ConcernStep
      screen={ConcernScreen.SEVERITY_SELECTION}
      question={question}
      hasFewAnswers
      icon={observationIcons.concerns}
      isNextDisabled={!severity}
    >
      <RadioGroup value={severity} accessibilityLabel={question} style={styles.answers}>
        {severities.map((value) => (
          <RadioItem
            key={value}
            testID={value}
            value={value}
            title={t(`wellbeing_report.raise_concern.severity_${value.toLowerCase() as Lowercase<Severity>}`)}
            onPress={() => choose(value)}
          />
        ))}
      </RadioGroup>
    </ConcernStep>
  );
}

/**
 * Asks who may read the concern. Each answer has a subtitle explaining it, and ConcernNote shows
 * the same texts to those who weren't asked for a category.
 */
export function PrivacySelection() {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<ConcernValues>();
  const privacy = useWatch<ConcernValues, 'privacy'>({ name: 'privacy' });
  const choose = (chosen: Privacy) => {
    setValue('privacy', chosen);
    // The type is set by ConcernBefore, so it is undefined for concerns that don't go through that
    // step.
    const { concern_category, concern_type, severity } = getValues();
    const properties = { concern_category, concern_type, severity, privacy: chosen };
    void AnalyticsService.track(`Select concern privacy ${chosen}`, properties);
  };
  const question = t('wellbeing_report.raise_concern.privacy_title');
  return (
    <ConcernStep
      screen={ConcernScreen.PRIVACY_SELECTION}
      question={question}
      hasFewAnswers
      icon={observationIcons.concerns}
      isNextDisabled={!privacy}
    >
      <RadioGroup value={privacy} accessibilityLabel={question} style={styles.answers}>
        {privacies.map((value) => (
          <RadioItem
            key={value}
            testID={value}
            value={value}
            title={t(`wellbeing_report.raise_concern.privacy_${value}`)}
            subtitle={t(`wellbeing_report.raise_concern.privacy_${value}_subtitle`)}
            onPress={() => choose(value)}
          />
        ))}
      </RadioGroup>
    </ConcernStep>
  );
}

const styles = StyleSheet.create({ answers: { gap: theme.space.xs } });
