/*
 * Defines the parts of an SBARD handover and the route names of their pages. The navigator
 * registers a page for each entry, and the index lists the entries in the same order and uses
 * their number as the total. The key of a part ties together its route, its stored text and its
 * test ids.
 */
import type { SbardFormKeys } from '@/domain/sbard';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { iconPaths } from '@/ui/drawings/iconPaths';

/**
 * Taken from the keys of the domain object, so the lookup SbardConcernScreen[field] compiles only
 * while each key has a route. The list below isn't checked for completeness: a new key needs an
 * entry there as well.
 */
export type SbardSection = keyof typeof SbardFormKeys;

/** The routes of the sections end with the section's key. */
export const SbardConcernScreen = {
  index: 'sbard_concern_index',
  situation: 'sbard_concern_situation',
  background: 'sbard_concern_background',
  assessment: 'sbard_concern_assessment',
  recommendation: 'sbard_concern_recommendation',
  decision: 'sbard_concern_decision',
} as const;

/** In the order in which a case is handed over; the names begin with the letters of SBARD. */
export const sbardSections: { field: SbardSection; title: string; prompt: string; icon: string }[] = [
  {
    field: 'situation',
    title: 'Situation',
    prompt: "E.g. what's happened? How are they? What is their NEWS2 score, if available?",
    icon: iconPaths.AlertIcon,
  },
  {
    field: 'background',
    title: 'Background',
    prompt: 'E.g. what is their normal? How have they changed?',
    icon: iconPaths.History,
  },
  {
    field: 'assessment',
    title: 'Assessment',
    prompt: 'E.g. what have you observed or done?',
    icon: observationIcons.observed,
  },
  {
    field: 'recommendation',
    title: 'Recommendation',
    prompt: 'E.g. "I need you to..."',
    icon: observationIcons.nhsLogo,
  },
  {
    field: 'decision',
    title: 'Decision',
    prompt: 'What have you agreed? (including any Treatment Escalation Plan and further observations)',
    icon: iconPaths.Users,
  },
];
