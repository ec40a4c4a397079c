import type { Page } from 'playwright-core'

/** The pages for staff in the hands of somebody of them. */
export const staffOn = (page: Page) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  return {
    button,
    press: (name: string) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    box: (name: string) => page.getByRole('checkbox', { name, exact: true }),
    logIn: () => button('staff').click(),
    panel: (name: string) => page.getByRole('table', { name }),
  }
}
