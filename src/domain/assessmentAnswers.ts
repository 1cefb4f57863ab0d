import { recordsOf } from '@/utils/recordsOf';

interface NoteCondition {
  question_id: string;
  hasValue?: unknown;
}

interface LayoutEntry {
  type: string;
  label?: string | null;
  layout?: readonly LayoutEntry[] | null;
  question_id?: string;
  has_note?: boolean | readonly NoteCondition[] | null;
}

interface Question {
  id: string;
  /** May hold "{{firstname}}". */
  title?: string | null;
  answer_type?: { choices?: readonly { choice_id: string; label?: string | null }[] | null } | null;
}

interface Answer {
  question_id: string;
  note?: string | null;
  /** Its kind, and one field that follows from the kind. */
  answer?: ({ type: string } & Record<string, unknown>) | null;
}

/** A questionnaire with its answers. */
export interface Assessment {
  completed_at?: string | null;
  completed_by?: string | null;
  layout: readonly LayoutEntry[];
  questions: readonly Question[];
  answers: readonly Answer[];
}

/** For answers of the services: odd entries must not take the others away. */
export const readAssessment = ({ layout, questions, answers, ...fields }: Record<string, unknown>) =>
  ({
    ...fields,
    layout: recordsOf(layout),
    questions: recordsOf(questions),
    answers: recordsOf(answers),
  }) as Assessment;

const entriesOf = ({ layout }: LayoutEntry) => recordsOf<LayoutEntry>(layout);
const isSection = ({ type }: LayoutEntry) => type === 'section';

/** A section that is made of sections stands for these, at any depth. */
const getInnermostSections = (entries: readonly LayoutEntry[]): LayoutEntry[] =>
  entries.filter(isSection).flatMap((section) => {
    const inner = getInnermostSections(entriesOf(section));
    return inner.length ? inner : [section];
  });

const withNested = (entry: LayoutEntry): LayoutEntry[] => [entry, ...entriesOf(entry).flatMap(withNested)];

/** In which field an answer of each kind lies. */
const valueFields: Partial<Record<string, string>> = {
  boolean: 'value',
  number: 'value',
  phone: 'value',
  free_text: 'text',
  height: 'metres',
  weight: 'kilograms',
  single_choice: 'choice_id',
  date: 'date',
};

/** Whether notes belong to a question: always, never, or when another question was answered in a certain way. */
export function testAttributeValidator(
  { answers }: Pick<Assessment, 'answers'>,
  hasNote: LayoutEntry['has_note'],
): boolean {
  if (typeof hasNote === 'boolean') return hasNote;
  return recordsOf<NoteCondition>(hasNote).some(({ question_id, hasValue }) => {
    const answer = answers.find((one) => one.question_id === question_id)?.answer;
    const field = answer && valueFields[answer.type];
    return !field || answer[field] === hasValue;
  });
}

export interface QuestionWithAnswer {
  question: Question;
  answer?: Answer;
  hasNote: boolean;
}

export interface AssessmentSection {
  label: string;
  /** Its questions are about an illness that the section is named after. */
  isMedicalCondition: boolean;
  rows: QuestionWithAnswer[];
}

/** The assessment as it is read, one section after the other. An entry without its question is left out. */
export function groupBySection(assessment: Assessment): AssessmentSection[] {
  const everything = assessment.layout.flatMap(withNested);
  const notesOf = (id: string) => everything.find(({ question_id }) => question_id === id)?.has_note;
  return getInnermostSections(assessment.layout).map((section) => {
    const ids = entriesOf(section).flatMap(({ type, question_id }) =>
      type === 'question' && question_id ? question_id : [],
    );
    return {
      label: section.label ?? '',
      isMedicalCondition: ids.some((id) => id.includes('::support')),
      rows: ids.flatMap((id) => {
        const question = assessment.questions.find((one) => one.id === id);
        const answer = assessment.answers.find((one) => one.question_id === id);
        return question ? { question, answer, hasNote: testAttributeValidator(assessment, notesOf(id)) } : [];
      }),
    };
  });
}

interface AnswerWords {
  writeNumber(value: number): string;
  yes: string;
  no: string;
}

/** An answer in words, with its note; nothing for a kind of answer that this app doesn't know. */
export function getAnswerText(
  { question, answer, hasNote }: QuestionWithAnswer,
  { writeNumber, yes, no }: AnswerWords,
): string | undefined {
  if (!answer) return '-';
  const note = (hasNote && answer.note) || '';
  const value = answer.answer;
  if (!value) return note || '–';
  const withNote = (answered: unknown, unit = '') => {
    const text = typeof answered === 'number' ? writeNumber(answered) : answered;
    return [text == null ? '–' : `${String(text)}${unit}`, note].filter(Boolean).join('. ');
  };
  const labelOf = (id: unknown) =>
    recordsOf<{ choice_id: string; label?: string }>(question.answer_type?.choices).find(
      ({ choice_id }) => choice_id === id,
    )?.label ?? '–';
  switch (value.type) {
    case 'weight':
      return withNote(value.kilograms, 'kg');
    case 'height':
      return withNote(value.metres, 'm');
    case 'boolean':
      return withNote(value.value == null ? undefined : value.value === true ? yes : no);
    case 'single_choice':
      return withNote(labelOf(value.choice_id));
    case 'multiple_choice': {
      const ids: unknown[] = Array.isArray(value.choice_ids) ? value.choice_ids : [];
      return [...ids.map((id) => `- ${labelOf(id)}`), note].filter(Boolean).join('\n') || '–';
    }
    default: {
      const field = valueFields[value.type];
      return field && withNote(value[field]);
    }
  }
}
