import type { Day } from './Day';
import { typeInto } from './Phone';

/** The form in which a concern is raised, from the visit that is open. */
export class ConcernForm {
  constructor(private readonly day: Day) {}

  field = (testId: string) => this.day.page.getByTestId(testId).last();
  open = () => this.day.page.getByTestId('Raise concern').tap();
  choose = (testId: string) => this.field(testId).tap();
  next = () => this.choose('footer-nav-chevron-forward');
  /** With a finger that trembles. */
  submit = () => this.field('footer-navigation-submit').dblclick();
  region = (name: string) => this.day.button(name).last().tap();

  async describeSite(note: string) {
    await this.choose('Next');
    await typeInto(this.day.page.locator('textarea').last(), note);
    await this.choose('Next');
  }
}
