import type { Locator } from '@playwright/test';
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

test('what is heard on the way through tasks and a cream: the next task, and each place with its name', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05', { areTasksOpen: true });
  await phone.signIn();
  await day.open(day.visit('Edith', '09:00'));
  await day.checkIn();
  const { page } = phone;
  const pressOn = async (control: Locator) => {
    await control.focus();
    await page.keyboard.press('Enter');
  };
  await pressOn(page.getByTestId('visit-single-tasks-list-item'));
  await pressOn(page.getByRole('button', { name: /Help with compression/ }));
  await pressOn(day.button('Done'));
  await pressOn(day.button('Save'));
  await expect(page.getByRole('button', { name: /Check the skin/ })).toBeFocused();
  await pressOn(page.getByRole('button', { name: /Zinc/ }));
  for (const place of ['Heel (left)', 'Heel (right)']) {
    await pressOn(day.button('Next').last());
    await expect(page.locator(':focus')).toHaveAccessibleName(`Zinc and castor oil ointment, ${place}`);
  }
});
