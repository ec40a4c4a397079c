import { messages } from '@zelto/translations/enrollment'
import type { MessageDescriptor } from '@zelto/translations/message'
import type { Page } from 'playwright-core'
import { wordsOf } from '../journey'
import { applicantOn } from './applicantOn'
import { pressTwice } from './pressTwice'

export const shown = { visible: true }

/** The forms of the health history in the hands of an applicant. */
export const formsOn = (page: Page) => {
  const control = (name: string) => page.getByTestId(`dynamic-form-${name}`).filter(shown)
  const field = (key: string) => control(`${key}-field`)
  return {
    card: applicantOn(page).startButtons.last(),
    see: (heading: MessageDescriptor) =>
      page
        .getByRole('heading', { name: wordsOf(heading), level: 2 })
        .filter(shown)
        .first()
        .waitFor(),
    field,
    fillAddress: async (kind: 'home' | 'shipping') => {
      await field(`${kind}Address1`).fill('12 Mill Road')
      await field(`${kind}City`).fill('San Francisco')
      await field(`${kind}State`).getByRole('combobox').selectOption({ label: 'California' })
      await field(`${kind}Zip`).fill('94105')
    },
    choose: (key: string, value: string) => control(`${key}-field-value-${value}`).click(),
    /** Presses the arrow above the form. */
    goBack: () =>
      page
        .getByRole('button', { name: wordsOf(messages.back) })
        .filter(shown)
        .first()
        .click(),
    /** Leaves the form by the tab "Today". */
    leave: () => page.getByRole('tab').first().click(),
    /** Presses "Next" or "Submit" twice, as quickly as people do. */
    goOn: () => pressTwice(control('submit-button')),
    /** Whether all of the button "Next" or "Submit" is in sight. */
    isButtonWhole: () =>
      control('submit-button').evaluate(
        button =>
          new Promise<boolean>(resolve =>
            new IntersectionObserver(([entry]) => resolve(entry!.intersectionRatio === 1)).observe(button),
          ),
      ),
    failure: page.getByText(wordsOf(messages.internalServerError)).filter(shown),
  }
}
