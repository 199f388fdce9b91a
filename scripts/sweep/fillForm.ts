import type { AppPage } from '../../e2e/harness/AppPage';

const FIELDS = 'input:visible:not([enterkeyhint=search]), textarea:visible';

const PATIENCE = 3000;

/** What most fields take: a password, a code, a number of pieces, a reason. */
const USUAL = '123456';
const special: Record<string, string> = {
  email: 'lan.nguyen@talvenoria.example',
  'new-password': 'thuoc-789',
};

/** Types something into each field that is still empty, save those that search. */
export async function fillForm({ page }: AppPage) {
  for (const field of await page.locator(FIELDS).all()) {
    // What was typed into the last one may have taken this one away, or cover it.
    if (!(await field.isVisible()) || (await field.inputValue())) continue;
    const kind = (await field.getAttribute('autocomplete')) ?? '';
    await field.fill(special[kind] ?? USUAL, { timeout: PATIENCE }).catch(() => {});
  }
}
