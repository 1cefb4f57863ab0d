import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { ObservationGrouping } from '@/domain/observationGroupings';
import type { EventFields, ObservationType } from '@/domain/recordedEvents';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { useScreenView } from '@/services/vendors/useScreenView';
import type { Observation } from '@/state/visit/visitActions';
import { navigateOrReplaceNestedStack } from './navigateOrReplaceNestedStack';

export interface SectionFormProps<Type extends ObservationType> {
  /** Adds a record with these fields to the visit and leaves for the section's list. */
  record(fields: EventFields[Type]): void;
}

interface Recording<Type extends ObservationType> {
  grouping: ObservationGrouping;
  eventType: Type;
  /** As product analytics calls the screen; a form of several steps may name each of them instead. */
  screenView?: string;
  listRoute: string;
  Form: ComponentType<SectionFormProps<Type>>;
}

/** A screen whose form records something of one kind in the visit that it was opened for. */
export const recordingForm = <Type extends ObservationType>({
  grouping,
  eventType,
  screenView = '',
  listRoute,
  Form,
}: Recording<Type>) =>
  connectWithObservationProps(function RecordingForm({ addObservation }: ObservationProps) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    useScreenView(screenView, () => (screenView ? {} : undefined));
    const record = (fields: EventFields[Type]) => {
      addObservation({ event_type: eventType, ...fields } as Observation);
      navigateOrReplaceNestedStack(navigation, listRoute);
    };
    return <Form record={record} />;
  }, grouping);
