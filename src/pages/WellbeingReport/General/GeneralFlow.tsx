/*
 * Runs the form for a general note with photos, from opening to recording. The note and camera
 * screens share one form, and the map of pictures still being processed is held here, above both,
 * because it must outlast the camera screen. On submit the pictures are awaited first; then the
 * note is recorded as new, as a correction that replaces the earlier record, or as an addition
 * that leaves the earlier one untouched. At the end the list of notes is shown.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { mayBeCorrected } from '@/domain/corrections';
import { EventType } from '@/domain/eventTypes';
import {
  eventMediaToFormPhoto,
  type FormPhoto,
  formPhotoToEventMedia,
  getFileIdFromLocalPath,
} from '@/domain/media';
import { ObservationGrouping } from '@/domain/observationGroupings';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { BackButtonWithPopup } from '@/modules/NoteTaking/BackButtonWithPopup';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { Form } from '@/ui/fields/Form';
import { HeaderBackChevron } from '@/ui/header/HeaderBackChevron';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { theme } from '@/ui/theme';
import { navigateOrReplaceNestedStack } from '../navigateOrReplaceNestedStack';
import { GeneralNote } from './GeneralNote';
import { GeneralObservationCamera } from './GeneralObservationCamera';
import { GeneralObservationScreen } from './generalRoutes';

export interface GeneralValues {
  note?: string;
  media?: FormPhoto[];
}

type Note = RecordedEvent<'general_observation'>;

const valuesOf = ({ note, media = [] }: Note): GeneralValues => ({
  note,
  media: media.map(eventMediaToFormPhoto),
});

interface Props extends ObservationProps<'general'> {
  navigation: NavigationProp<ParamListBase>;
  /** With the id of the note to edit, if it is not a new one. */
  route: PageRoute<'GeneralObservationForm'>;
}

const Stack = createNativeStackNavigator();

/**
 * Letters and digits of any script count as part of a word. Old text ending in one and added text
 * beginning with one means that a word was changed: "3" made into "30" is a correction, not an
 * addition.
 */
const endsInWord = /[\p{L}\p{N}]$/u;
const beginsInWord = /^[\p{L}\p{N}]/u;

/** Nothing unless the note was only gone on with at its end, an hour later or more: then that is a note of its own. */
function findAddition({ timestamp, note: old = '', media = [] }: Note, note: string, photos: FormPhoto[]) {
  const known = media.map(({ local_src }) => local_src);
  const added = note.slice(old.length);
  // An addition must keep the old text as its beginning, break at the edge of a word and still
  // hold every earlier photo; failing one of these makes the edit a correction.
  const isWhole =
    note.startsWith(old) &&
    !(endsInWord.test(old) && beginsInWord.test(added)) &&
    known.every((uri) => photos.some((photo) => photo.uri === uri));
  if (!isWhole || mayBeCorrected(timestamp)) return undefined;
  // From "Fell asleep at 30" to "Fell asleep at 30. Awake" the added text is ". Awake", which is
  // stored as "Awake".
  return { note: added.replace(/^[\s.,;]+/, ''), photos: photos.filter(({ uri }) => !known.includes(uri)) };
}

/**
 * A note with photos, new or of the same visit. A corrected one is taken back and recorded anew, with its first time. What
 * happened since is another note.
 */
function NoteFlow({ navigation, route, observations, ...visit }: Props) {
  const { addObservation, clearObservations, removeMedia } = visit;
  // Fixed at the first render: a correction clears this very record, and a fresh lookup would then
  // find nothing.
  const [edited] = useState(() => observations.find(({ id }) => id === route.params?.editedId));
  const [pictures] = useState(() => new Map<string, Promise<string>>());
  useScreenView('Add General Observation - General Observations', () => ({}));

  const submit = async ({ note = '', media = [] }: GeneralValues) => {
    // Pictures that were taken a moment ago may still be in work.
    const photos = await Promise.all(
      media.map(async (photo) => ({ ...photo, uri: (await pictures.get(photo.uri)) ?? photo.uri })),
    );
    const addition = edited && findAddition(edited, note, photos);
    const isCorrection = !!edited && !addition;
    const written = addition ?? { note, photos };
    // The old record goes before the new one is added. Photos are compared by their final
    // addresses, and only files missing from the edited note are dropped; the kept ones are
    // referred to again by the new record.
    if (isCorrection) {
      clearObservations(edited.event_type, ({ id }) => id === edited.id);
      const kept = photos.map(({ uri }) => uri);
      const removed = (edited.media ?? []).filter(({ local_src }) => !kept.includes(local_src));
      removed.forEach(({ local_src }) => removeMedia(getFileIdFromLocalPath(local_src)));
    }
    // An empty result is not recorded. So a correction with neither text nor photos deletes the
    // note, and a late edit without changes adds nothing.
    if (written.note || written.photos.length)
      addObservation({
        event_type: EventType.general_observation,
        note: written.note,
        media: written.photos.map(formPhotoToEventMedia),
        ...(isCorrection && { timestamp: edited.timestamp }),
      });
    navigateOrReplaceNestedStack(navigation, GeneralObservationScreen.LIST_OBSERVATIONS);
  };

  return (
    <Form<GeneralValues> initialValues={edited ? valuesOf(edited) : {}} onSubmit={submit}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen
          name={GeneralObservationScreen.NOTE_TAKING}
          component={GeneralNote}
          options={{ headerLeft: () => <BackButtonWithPopup onPress={() => navigation.goBack()} /> }}
        />
        <Stack.Screen
          name={GeneralObservationScreen.CAMERA}
          options={({ navigation: { goBack } }) => ({
            headerStyle: { backgroundColor: theme.colors.black },
            headerLeft: () => <HeaderBackChevron color="purple" onPress={goBack} />,
          })}
        >
          {() => <GeneralObservationCamera pictures={pictures} />}
        </Stack.Screen>
      </Stack.Navigator>
    </Form>
  );
}

export const GeneralFlow = connectWithObservationProps(NoteFlow, ObservationGrouping.general);
