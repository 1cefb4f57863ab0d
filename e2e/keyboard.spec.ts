import { Day } from './Day';
import { expect, test } from './fixtures';

test('by keyboard alone: each page begins at its title, and the way back ends where it began', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35', { areTasksOpen: true });
  const { button } = day;
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  const { page } = phone;
  const title = (name: string) => page.getByRole('heading', { name });
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };

  await day.card(visit).focus();
  await press('Enter');
  await expect(title('Visit with Ivy Marlowe')).toBeFocused();
  await page.getByTestId('Check in').focus();
  await press('Enter');
  await expect(title('Are you sure you want to check-in')).toBeFocused();
  await press('Tab', 'Enter');
  await expect(page.getByTestId('Check in')).toBeFocused();

  await press('Tab', 'Enter');
  await expect(title("Ivy's tasks and medication")).toBeFocused();
  const task = page.getByRole('button', { name: /^Care task card, Offer a drink/ });
  await task.focus();
  await press('Enter');
  await expect(button('Not Done')).toBeFocused();
  await press('Enter', 'Tab', 'Tab', 'ArrowUp', 'ArrowUp', 'Space');
  await expect(page.getByRole('radio', { name: 'Not enough time' })).toBeChecked();
  await button('Save').focus();
  await press('Enter');
  await expect(page.getByRole('button', { name: /Offer a drink.*Not Done/ })).toBeVisible();

  await page.getByTestId('Back').last().focus();
  await press('Enter');
  await expect(page.getByTestId('visit-single-tasks-list-item')).toBeFocused();
});
