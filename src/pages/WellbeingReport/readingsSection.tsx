/*
 * Builds a whole section for a grouping with several kinds of reading: a list of kinds, a list of
 * one kind, a list of everything, a screen to choose a kind, and one form for each kind. The stack
 * opens on the list of kinds if something is recorded, else on the choice. Every form leaves for
 * the list of kinds once it has recorded. The screens are closures over the routes, kinds and
 * forms worked out at the top of readingsSection, so call it once for each section and outside of
 * render.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ObservationGroupingMapping } from '@/domain/observationGroupings';
import type { RecordedEvent } from '@/domain/recordedEvents';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import type { ObservationIconName } from '@/modules/ObservationRecords/observationIcons';
import { getTitleForEvent } from '@/modules/ObservationRecords/observationKinds';
import { ObservationListScreen } from '@/modules/ObservationRecords/ObservationListScreen';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/vendors/useScreenView';
import type { RootState } from '@/state/rootState';
import { getWellbeingObservations } from '@/state/visit/visitSelectors';
import {
  ObservationTypeListScreen,
  type ReadingGrouping,
  type ReadingType,
} from './ObservationTypeListScreen';
import { recordingForm, type SectionFormProps } from './recordingForm';
import { WellbeingStackPages } from './reportRoutes';
import { sectionStack } from './sectionStack';

interface Reading<Type extends ReadingType> {
  icon: ObservationIconName;
  /** Of the form. */
  route: string;
  /**
   * The first part of the name for analytics; " - " and the area are added to it.
   */
  screenView: string;
  Form: ComponentType<SectionFormProps<Type>>;
}

interface Section<Grouping extends ReadingGrouping> {
  /** As performance is traced. */
  name: string;
  /**
   * Decides which event types need an entry in readings, and which records the list of kinds is
   * given.
   */
  grouping: Grouping;
  /** What its routes begin with. */
  routes: string;
  texts: {
    title: TranslationKey;
    subtitle: TranslationKey;
    /** Instead of the subtitle, in the list of one kind. */
    subtitleOfOneKind?: TranslationKey;
    /**
     * For the button of all three lists. It leads from the list of kinds to the report, and from
     * the other two back to the list of kinds.
     */
    finish: TranslationKey;
    /**
     * Returns the finished text, where its neighbours are keys still to be translated.
     */
    viewAll(t: Translate): string;
  };
  /** As product analytics calls the section, and the list of everything in it. */
  area: string;
  /**
   * Takes the place of "Observations list" in the analytics name of the list of everything, and of
   * that list only.
   */
  listView?: string;
  /** In the order in which the carer is asked. */
  readings: { [Type in (typeof ObservationGroupingMapping)[Grouping][number]]: Reading<Type> };
}

const open = (route: string, params?: Record<string, unknown>) =>
  void NavigationService.navigate(route, params);

/** A section with several kinds of reading: which one, its form, and lists of all, of one kind and of the kinds. */
export function readingsSection<Grouping extends ReadingGrouping>({
  name,
  grouping,
  routes: prefix,
  texts,
  area,
  listView = 'Observations list',
  readings,
}: Section<Grouping>) {
  // Navigation goes by name alone, so the prefix has to differ from that of other sections. A
  // prefix "Tests" gives "Tests-ListTypes".
  const routes = {
    kinds: `${prefix}-ListTypes`,
    oneKind: `${prefix}-ListObservationsSingleType`,
    all: `${prefix}-ListObservations`,
    choice: `${prefix}-ChooseObservationType`,
  };
  const kinds: readonly ReadingType[] = ObservationGroupingMapping[grouping];
  // Two orders exist side by side: kinds follows the shared mapping and goes to the list of kinds,
  // while forms follows the keys of readings and sets the order on the choice screen. The cast
  // holds because the type of readings demands an entry for each event type of the grouping.
  const forms = Object.entries(readings) as [ReadingType, Reading<ReadingType>][];
  // The lookup succeeds for each type of this grouping; with another type it would throw on
  // reading the route.
  const openForm = (type: string) => open(forms.find(([kind]) => kind === type)![1].route);
  const toKinds = () => open(routes.kinds);

  // Kinds and All spread all but t into their screen, so a text added here reaches those screens
  // as a prop as well.
  function useTexts() {
    const { t } = useTranslation();
    return { t, title: t(texts.title), subtitle: t(texts.subtitle), ctaText: t(texts.finish) };
  }

  // Pressing a kind leads to its records if there are some, else directly to its form. With two
  // heart rates and no temperature recorded, the first opens a list and the second an empty form.
  function Kinds() {
    useScreenView(`Observation types list - ${area}`, () => ({}));
    const { t, ...heading } = useTexts();
    const events = useSelector((state: RootState) => getWellbeingObservations(state, grouping));
    return (
      <ObservationTypeListScreen
        {...heading}
        groups={kinds}
        events={events as RecordedEvent<ReadingType>[]}
        viewAllText={texts.viewAll(t)}
        onGroupPress={(type) =>
          events.some(({ event_type }) => event_type === type)
            ? open(routes.oneKind, { type })
            : openForm(type)
        }
        onViewAllPress={() => open(routes.all)}
        onCtaPress={() => open(WellbeingStackPages.ReportPage)}
      />
    );
  }

  function OneKind() {
    // Kinds passes the type along when it opens this route. Opened without params, the screen
    // would fail on this line.
    const { type } = useRoute<RouteProp<{ page: { type: ReadingType } }>>().params;
    useScreenView(`Recorded observations list of single type - ${area}`, () => ({ type }));
    const { t, ctaText, subtitle } = useTexts();
    return (
      <ObservationListScreen
        title={getTitleForEvent({ event_type: type })}
        subtitle={texts.subtitleOfOneKind ? t(texts.subtitleOfOneKind) : subtitle}
        ctaText={ctaText}
        onCtaPress={toKinds}
        isRelevant={({ event_type }) => event_type === type}
        handleAdd={() => openForm(type)}
      />
    );
  }

  // Shows the records of all the section's kinds together. As no single kind is given here, adding
  // one goes by way of the choice screen.
  function All() {
    useScreenView(`${listView} - ${area}`, () => ({}));
    // Takes t out under another name, so that it is not handed to the screen with the texts.
    const { t: _, ...heading } = useTexts();
    return (
      <ObservationListScreen
        {...heading}
        onCtaPress={toKinds}
        isRelevant={({ event_type }) => kinds.includes(event_type as ReadingType)}
        handleAdd={() => open(routes.choice)}
      />
    );
  }

  function Choice() {
    useScreenView(`Choose observations - ${area}`, () => ({}));
    const { title, subtitle } = useTexts();
    return (
      <ItemSelectionScreen title={title} description={subtitle} onItemSelected={openForm}>
        {forms.map(([type, { icon }]) => {
          return (
            <SelectionItem
              key={type}
              squareItem
              testID={`test-selection-item-wellbeing_report.${grouping}.${type}`}
              icon={icon}
              label={getTitleForEvent({ event_type: type })}
            />
          );
        })}
      </ItemSelectionScreen>
    );
  }

  // The flows are keyed by the form's route, so two readings with the same route would leave only
  // the later form. The list of kinds is the target of every form, also of the one opened from the
  // list of a single kind.
  return sectionStack({
    name,
    grouping,
    screens: { [routes.kinds]: Kinds, [routes.oneKind]: OneKind, [routes.all]: All, [routes.choice]: Choice },
    flows: Object.fromEntries(
      forms.map(([eventType, { route, screenView, Form }]) => [
        route,
        recordingForm({
          grouping,
          eventType,
          screenView: `${screenView} - ${area}`,
          listRoute: routes.kinds,
          Form,
        }),
      ]),
    ),
    opensOn: { recorded: routes.kinds, empty: routes.choice },
  });
}
