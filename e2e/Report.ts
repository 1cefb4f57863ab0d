import type { Day } from './Day';
import { expect } from './fixtures';
import { typeInto } from './Phone';

/** The wellbeing report of the visit that is open. */
export class Report {
  constructor(private readonly day: Day) {}

  /** Signs in, begins the visit to Ivy at half past twelve, and opens its report. */
  static async begin(day: Day) {
    const visit = day.visit('Ivy', '12:30');
    await day.phone.signIn();
    await day.open(visit);
    await day.checkIn();
    const report = new Report(day);
    await report.open();
    return { visit, report };
  }

  private get page() {
    return this.day.page;
  }

  open = () => this.page.getByTestId('item-visit-care-log').tap();

  /** By its name in the report, where it may have to be scrolled to. */
  openSection = (name: string) => this.choose(name);

  /** An answer, by its text. */
  choose = (answer: string) => this.page.getByText(answer, { exact: true }).last().tap();

  write = (note: string) => typeInto(this.page.getByTestId('the note text input').last(), note);

  submitNote = async (note?: string) => {
    if (note) await this.write(note);
    await this.page.getByTestId('the note submit button').last().tap();
  };

  /** A reading of a section with several kinds: typed where the keyboard opens, and handed in without leaving the field. */
  read = async (kind: string, typed: string, note?: string) => {
    await this.choose(kind);
    await expect(this.page.locator('input:focus')).toBeVisible();
    await this.page.keyboard.type(typed);
    await this.day.button('Submit observation').last().tap();
    await this.submitNote(note);
  };

  /** From a section's kinds to the choice of the next. */
  another = async () => {
    await this.day.button('View all observations').last().tap();
    await this.day.button('Add another observation').last().tap();
  };

  /** Several readings of the section that is open, and back to the report. */
  readAll = async (...readings: Parameters<Report['read']>[]) => {
    for (const [index, reading] of readings.entries()) {
      if (index) await this.another();
      await this.read(...reading);
    }
    await this.finishSection();
  };

  async addPhoto() {
    await this.page.getByTestId('button-add-picture').tap();
    await this.day.button('Ok, I understand').tap();
  }

  /** From the section's list back to the report. */
  finishSection = () => this.day.button('Submit observations').last().tap();
  finish = () => this.day.button('Finish observation reporting').tap();
}
