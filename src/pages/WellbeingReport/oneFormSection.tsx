import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import type { ObservationGrouping } from '@/domain/observationGroupings';
import type { ObservationType } from '@/domain/recordedEvents';
import type { TranslationKey } from '@/i18n/i18n';
import { ObservationListScreen } from '@/modules/ObservationRecords/ObservationListScreen';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/useScreenView';
import { recordingForm, type SectionFormProps } from './recordingForm';
import { WellbeingStackPages } from './reportRoutes';
import { sectionStack } from './sectionStack';

interface Section<Type extends ObservationType> {
  /** As performance is traced. */
  name: string;
  grouping: ObservationGrouping;
  eventType: Type;
  /** Routes of the section's own stack. */
  routes: { list: string; form: string };
  /** Of the list. */
  texts: { title: TranslationKey; subtitle: TranslationKey; finish: TranslationKey };
  /** As product analytics calls the two screens. */
  screenViews: { list: string; form: string };
  Form: ComponentType<SectionFormProps<Type>>;
  /** The form is a single screen, without headers of its own. */
  isSingleScreen?: boolean;
}

/** A section with one kind of record: its form, and the list of what was recorded. */
export function oneFormSection<Type extends ObservationType>({
  name,
  grouping,
  eventType,
  routes,
  texts,
  screenViews,
  ...rest
}: Section<Type>) {
  const { Form, isSingleScreen = false } = rest;

  const FormScreen = recordingForm({
    grouping,
    eventType,
    screenView: screenViews.form,
    listRoute: routes.list,
    Form,
  });

  function ListScreen() {
    const { t } = useTranslation();
    useScreenView(screenViews.list, () => ({}));
    return (
      <ObservationListScreen
        title={t(texts.title)}
        subtitle={t(texts.subtitle)}
        ctaText={t(texts.finish)}
        onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
        isRelevant={({ event_type }) => event_type === eventType}
        handleAdd={() => void NavigationService.navigate(routes.form)}
      />
    );
  }

  return sectionStack({
    name,
    grouping,
    screens: { [routes.list]: ListScreen, ...(isSingleScreen && { [routes.form]: FormScreen }) },
    flows: isSingleScreen ? {} : { [routes.form]: FormScreen },
    opensOn: { recorded: routes.list, empty: routes.form },
  });
}
