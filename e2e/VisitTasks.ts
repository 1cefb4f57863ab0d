import type { Visit } from '../sandbox/world';
import type { Day } from './Day';
import { expect } from './fixtures';
import { typeInto } from './Phone';

/** The list of a visit's tasks, as a carer works through it. */
export class VisitTasks {
  constructor(
    private readonly day: Day,
    private readonly visit: Visit,
  ) {}

  private get page() {
    return this.day.page;
  }

  /** From the visit's page. */
  open = () => this.page.getByTestId('visit-single-tasks-list-item').tap();

  card = (text: string) => this.page.getByRole('button', { name: new RegExp(`task card, ${text}`) });
  private press = (name: string) => this.day.button(name).tap();

  async tick(text: string) {
    await this.card(text).tap();
    await this.press('Done');
    await this.press('Save');
  }

  async undo(text: string) {
    await this.card(text).tap();
    await this.press('Mark task as not recorded');
  }

  async refuse(text: string, reason: string, note: string) {
    await this.card(text).tap();
    await this.press('Not Done');
    await this.page.getByRole('radio', { name: reason }).tap();
    await typeInto(this.page.getByTestId('outcome-note'), note);
    await this.press('Save');
  }

  async add(task: string, note: string) {
    await this.press('Add an additional task');
    await this.page.getByRole('combobox').tap();
    await this.page.getByRole('radio', { name: task }).tap();
    await typeInto(this.page.getByLabel('Notes'), note);
    // The second tap adds nothing.
    await this.day.button('Submit').dblclick();
  }

  /** Chooses something, then closes the sheet with the way back. */
  async abandon(text: string) {
    await this.card(text).tap();
    await this.press('Not Done');
    await this.page.getByRole('radio').first().waitFor();
    await this.page.keyboard.press('Escape');
  }

  /** Pulls the list down, and waits for the services' answer. */
  async refresh() {
    const answer = this.page.waitForResponse(/\/tasks\?/);
    const { x, y, width } = (await this.page.getByTestId('the tasks of the visit').boundingBox())!;
    await this.page.mouse.move(x + width / 2, y + 20);
    await this.page.mouse.down();
    await this.page.mouse.move(x + width / 2, y + 150, { steps: 5 });
    await this.page.mouse.up();
    await answer;
  }

  /** What the cards say, from top to bottom, without their times. */
  async shows(...cards: string[]) {
    const names = this.page.getByRole('button', { name: /card, / });
    await expect
      .poll(async () => {
        const labels = await names.evaluateAll((found) =>
          found.map((card) => card.getAttribute('aria-label')),
        );
        return labels.map((label) => label?.replace(/, (Morning|Lunch|Evening)|, \d+ \w+, \d\d:\d\d$/g, ''));
      })
      .toEqual(cards);
  }

  /** The id of the instance behind a task of the visit. */
  idOf(description: string): string {
    const { tasks } = this.day.world;
    const id = this.visit.taskIds.find((one) => {
      const task = tasks[one];
      return task?.task_type === 'regular' && task.description === description;
    });
    if (!id) throw new Error(`The visit has no task "${description}"`);
    return id;
  }
}
