import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import type { ObservationGrouping, ObservationGroupingMapping } from '@/domain/observationGroupings';
import type { TranslationKey } from '@/i18n/i18n';
import type { ListedType } from '@/modules/ObservationRecords/observationKinds';
import { ObservationListScreen } from '@/modules/ObservationRecords/ObservationListScreen';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/vendors/useScreenView';
import { recordingForm, type SectionFormProps } from './recordingForm';
import { WellbeingStackPages } from './reportRoutes';
import { sectionStack } from './sectionStack';

type Described<Key> = Key extends `${infer Title}_description` ? Title : never;

type TypeIn<Grouping extends ObservationGrouping> = ListedType &
  (typeof ObservationGroupingMapping)[Grouping][number];

interface Section<Grouping extends ObservationGrouping, Type extends TypeIn<Grouping>> {
  grouping: Grouping;
  eventType: Type;
  /** As product analytics and performance call it: "Physical Health". */
  area: string;
  /** Of the list. The text below it has the same key with "_description". */
  title: Described<TranslationKey> & TranslationKey;
  /** The button that leads from the list back to the report. */
  finish: TranslationKey;
  /** Routes of the section's own stack. */
  routes: { list: string; form: string };
  Form: ComponentType<SectionFormProps<Type>>;
  /** The form is a single screen, without headers of its own. */
  isSingleScreen?: boolean;
}

/** A section with one kind of record: its form, and the list of what was recorded. */
export function oneFormSection<Grouping extends ObservationGrouping, Type extends TypeIn<Grouping>>(
  section: Section<Grouping, Type>,
) {
  const { grouping, eventType, area, title, finish, routes, Form, isSingleScreen = false } = section;

  const FormScreen = recordingForm({
    grouping,
    eventType,
    screenView: `Add ${area} Observation - ${area} Observations`,
    listRoute: routes.list,
    Form,
  });

  function ListScreen() {
    const { t } = useTranslation();
    useScreenView(`Observations list - ${area} Observations`, () => ({}));
    return (
      <ObservationListScreen
        title={t(title)}
        subtitle={t(`${title}_description`)}
        ctaText={t(finish)}
        onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
        isRelevant={({ event_type }) => event_type === eventType}
        handleAdd={() => void NavigationService.navigate(routes.form)}
      />
    );
  }

  return sectionStack({
    name: `${area.replaceAll(' ', '')}Router`,
    grouping,
    screens: { [routes.list]: ListScreen, ...(isSingleScreen && { [routes.form]: FormScreen }) },
    flows: isSingleScreen ? {} : { [routes.form]: FormScreen },
    opensOn: { recorded: routes.list, empty: routes.form },
  });
}
