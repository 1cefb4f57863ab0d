import type { MedicationTask } from '../sandbox/world';
import type { Day } from './Day';
import { typeInto } from './Phone';

/** Today's medication of a client, as a carer works through it. */
export class MedicationRound {
  constructor(private readonly day: Day) {}

  private get page() {
    return this.day.page;
  }

  /** From the list of a visit's tasks. */
  open = () => this.page.getByRole('button', { name: 'View PRNs' }).tap();
  showTab = (tab: 'scheduled' | 'prn') => this.page.getByTestId(`medication-tab-${tab}`).tap();

  card = (text: string) => this.page.getByRole('button', { name: new RegExp(`card, ${text}`) }).first();

  /** From the card to the first question. */
  async begin(text: string) {
    await this.card(text).tap();
    await this.page.getByTestId('medication-record-dose').last().tap();
  }

  answer = (label: string) => this.day.button(label).tap();

  /** The second tap records nothing. */
  async finish(note?: string, { isAsked = false } = {}) {
    if (note) await typeInto(this.page.getByTestId('the note text input').last(), note);
    await this.page.getByTestId('the note submit button').last().dblclick();
    if (isAsked) await this.answer('Record it all the same');
    await this.page.getByTestId('the note submit button').waitFor({ state: 'detached' });
  }

  /** A planned dose of the day. */
  dose(product: string, time: string): MedicationTask {
    const due = Date.parse(this.day.at(time));
    const found = Object.values(this.day.world.tasks).find(
      (task): task is MedicationTask =>
        task.task_type === 'medication' &&
        task.product.full_name.startsWith(product) &&
        Date.parse(task.timestamp) === due,
    );
    if (!found) throw new Error(`No ${product} is due at ${time}`);
    return found;
  }
}
