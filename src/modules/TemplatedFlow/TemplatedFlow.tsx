/*
 * Leads through a reading in two screens, the input and then a note, which share one form. The
 * form wraps the navigator, so its values outlast the move from one screen to the other. The
 * caller supplies the input component and the validation; the input screen feeds the component
 * from the form and holds back its button while there are errors. Submitting validates once more
 * before the values reach handleSubmit.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import {
  useFormContext,
  useWatch,
  type DefaultValues,
  type FieldValues,
  type Path,
  type PathValue,
} from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { NavigationService } from '@/navigation/navigationService';
import { Form, useSubmission } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { QuestionPage } from '@/ui/page/QuestionPage';

/**
 * Shared by the navigator and by the call that opens the note, so that the two cannot drift apart.
 */
export const ObservationFlowScreen = {
  INPUT_SCREEN: 'ObervationFlow-TemplatedObservationInputScreen',
  NOTE_SCREEN: 'ObervationFlow-TemplatedObservationNoteScreen',
} as const;

type Errors<Values> = Partial<Record<keyof Values, string>>;

export interface FlowInputProps<Values extends FieldValues> {
  values: Partial<Values>;
  setFieldValue<Field extends Path<Values>>(field: Field, value?: PathValue<Values, Field>): void;
  /** A field that is not given loses its value. */
  setValues(values: Partial<Values>): void;
  errors: Errors<Values>;
  navigateToNoteScreen(): void;
}

interface InputStep<Values extends FieldValues> {
  /**
   * Has to give undefined, not an empty object, when all is well: the button counts the keys, but
   * submitting takes any object for a refusal.
   */
  validate(values: Partial<Values>): Errors<Values> | undefined;
  inputTitle: string;
  inputDescription: string;
  /** A line drawing, for a question with few answers. */
  inputIcon?: string;
  InputComponent: ComponentType<FlowInputProps<Values>>;
  /** The input itself opens the note. */
  withoutSubmitBtn?: boolean;
}

interface Props<Values extends FieldValues> extends InputStep<Values> {
  initialValues?: DefaultValues<Values>;
  /** Records the reading and leaves. */
  handleSubmit(values: Values): unknown;
}

const navigateToNoteScreen = () => void NavigationService.navigate(ObservationFlowScreen.NOTE_SCREEN);

/**
 * With withoutSubmitBtn the button goes and the icon is passed on instead. The input component
 * then has to call navigateToNoteScreen itself, or there is no way on from here.
 */
function TemplateObservationInputScreen<Values extends FieldValues>({
  validate,
  inputTitle,
  inputDescription,
  inputIcon,
  InputComponent,
  withoutSubmitBtn = false,
}: InputStep<Values>) {
  const { t } = useTranslation();
  // setValue changes one field, while reset replaces them all, which is how a field left out loses
  // its value. keepDefaultValues keeps the initial values from being replaced along with them.
  const { setValue, reset } = useFormContext<Values>();
  const { isReadable } = useSubmission();
  // Watches the whole form, so a change to any field validates and draws the input anew.
  const values = useWatch<Values>() as Partial<Values>;
  const errors = validate(values) ?? {};
  return (
    <QuestionPage
      title={inputTitle}
      subtitle={inputDescription}
      question={withoutSubmitBtn ? { icon: inputIcon } : undefined}
      button={
        withoutSubmitBtn
          ? undefined
          : {
              text: t('wellbeing_report.vital_signs.template_input_button'),
              accessibilityLabel: t('spoken.submit_observation'),
              disabled: !isReadable || Object.keys(errors).length > 0,
              onPress: navigateToNoteScreen,
            }
      }
    >
      <InputComponent
        values={values}
        setFieldValue={(field, value) => setValue(field, value as PathValue<Values, typeof field>)}
        setValues={(all) => reset(all as Values, { keepDefaultValues: true })}
        errors={errors}
        navigateToNoteScreen={navigateToNoteScreen}
      />
    </QuestionPage>
  );
}

const TemplatedObservationNoteScreen = () => <NoteTakingScreen buttonTitle="wellbeing_report.add_notes" />;

/**
 * Made once for the module: a navigator created during a render would be a new component type each
 * time, and its screens would start over.
 */
const Stack = createNativeStackNavigator();

/** Records one reading in two steps: the reading, then a note for who has something to add. */
export function TemplatedFlow<Values extends FieldValues>({
  initialValues = {} as DefaultValues<Values>,
  handleSubmit,
  ...input
}: Props<Values>) {
  // The input screen is drawn by a function because it needs the caller's props; the note screen
  // needs none and is given as a component.
  return (
    <Form<Values>
      initialValues={initialValues}
      onSubmit={(values) => (input.validate(values) ? false : handleSubmit(values))}
    >
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={ObservationFlowScreen.INPUT_SCREEN}>
          {() => <TemplateObservationInputScreen {...input} />}
        </Stack.Screen>
        <Stack.Screen name={ObservationFlowScreen.NOTE_SCREEN} component={TemplatedObservationNoteScreen} />
      </Stack.Navigator>
    </Form>
  );
}
