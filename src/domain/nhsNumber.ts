import { recordsOf } from '@/utils/recordsOf';

interface Numbered {
  identifiers?: { system: string; value: string }[] | null;
  nhs_number?: string | null;
}

const nhsNumberSystem = 'https://fhir.nhs.uk/Id/nhs-number';

/** The same wherever it shows. */
export const getNhsNumber = ({ identifiers, nhs_number }: Numbered) =>
  recordsOf<{ system: string; value: string }>(identifiers).find(({ system }) => system === nhsNumberSystem)
    ?.value || nhs_number;
