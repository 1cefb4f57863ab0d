type Report = (error: unknown) => void;

let report: Report | undefined;
const early: unknown[] = [];

/** The texts load before error reporting does: what fails until then is handed over here. */
export function setErrorReport(newReport: Report): void {
  report = newReport;
  early.splice(0).forEach(newReport);
}

export function reportI18nError(error: unknown): void {
  if (report) report(error);
  else early.push(error);
}
