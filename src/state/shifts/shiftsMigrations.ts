import type { Slice } from '../persistence/entries';
import { withoutRunningDownloads } from '../persistence/withoutRunningDownload';

export const shiftsStateMigration = ({ shiftsPerDay = {}, ...stored }: Slice): Slice => ({
  ...stored,
  shiftsPerDay: withoutRunningDownloads(shiftsPerDay as Slice),
});
