/*
 * Follows patients who order a starter kit or supplies, from the form to the list of shipments.
 * Most journeys disturb a GraphQL operation by its name, with a delay, a failure or a made-up
 * answer, and then check what the page shows and whether an order went through. A locator is
 * looked up anew at every use, so one that is defined early can later prove that its element has
 * gone. Texts are found in English or Spanish.
 */
import assert from 'node:assert/strict'
import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import type { Page, Request } from 'playwright-core'
import type { Call } from '../backend/server/calls'
import { openFromMenu } from './hands/openFromMenu'
import { journey, wordsOf } from './journey'

/**
 * Set on the first visit, and needed again for the login after the reload.
 */
const PASSWORD = 'Brand#new1'

const field = (page: Page, label: MessageDescriptor) => page.getByRole('textbox', { name: wordsOf(label) })

const press = (page: Page, name: MessageDescriptor) =>
  page.getByRole('button', { name: wordsOf(name) }).click()

/**
 * GraphQL operations share one path, so only the name in the body tells a kit order from other
 * calls. A call without a body counts as none.
 */
const isKitOrder = ({ body }: Call) =>
  (body as { operationName?: string } | undefined)?.operationName === 'CreateFhirQuestionnaireResponse'

journey(
  'a new patient orders the starter kit, once, and the step for it is done',
  async ({ page, openMail, logIn, button, seeToday, look, callsTo }) => {
    await openMail('new@example.com')
    for (const name of ['New Password', 'Confirm Password'])
      await page.getByRole('textbox', { name: wordsOf(name) }).fill(PASSWORD)
    await page.getByRole('button', { name: /^I accept/ }).click()
    await page.getByRole('button', { name: /^I agree/ }).click()
    await button('Create Password').click()
    await seeToday()
    // The tooltip of the assistant.
    await press(page, messages.close)

    // The anchors keep out longer names that merely contain the word. The same locator later shows
    // that the step is gone, at once and after a reload.
    const step = page.getByRole('button', { name: /^(Order|Pedir)$/ })
    await step.click()
    await page.getByRole('heading', { name: 'Order Your Starter Kit' }).waitFor()
    const cuff = page.getByRole('group', { name: 'Do you need a blood pressure cuff?' })
    await cuff.getByRole('radio', { name: wordsOf('Yes') }).click()
    // Known before, as a boolean.
    const scale = page.getByRole('group', { name: /XL one/ })
    assert.ok(await scale.getByRole('radio', { name: wordsOf('No') }).isChecked())
    await look('Starter kit')

    await field(page, messages['requestSupplies.label.address1']).fill('Box 44')
    await page.getByRole('button', { name: /^(State|Estado), / }).click()
    await page.getByRole('option', { name: 'California' }).click()
    await field(page, messages['requestSupplies.label.zip']).fill('93701')
    const order = page.getByRole('button', { name: wordsOf(messages['starterKitForm.label.submitButton']) })
    await order.click()
    await page.getByText('Street Address can not be a PO box').waitFor()
    await look('Starter kit for a PO box')
    await field(page, messages['requestSupplies.label.address1']).fill('8 Orchard Lane')
    // Both clicks of the double one fall on the order button, yet the count below allows one
    // order.
    await order.dblclick()
    await page.getByText("You're all set!").waitFor()
    await look('Starter kit ordered')
    // The bar has one, too.
    await page
      .getByRole('button', { name: wordsOf('Close') })
      .last()
      .click()
    await step.waitFor({ state: 'detached' })
    assert.equal((await callsTo('POST', '/graphql')).filter(isKitOrder).length, 1)

    await page.reload()
    await logIn('new', PASSWORD)
    // This comes together with the steps.
    await page.getByText(wordsOf(messages.biomarkerHeading)).waitFor()
    assert.equal(await step.count(), 0)
  },
)

journey(
  'a patient is warned of a recent order, corrects the address, and finds the new order among the shipments',
  async ({ page, logIn, look, spoil }) => {
    await logIn('reversal')
    await openFromMenu(page, messages.mySupplyShipments)
    const cards = page.getByTestId('supply-order-card')
    // Kept as text, since the new order will take the first place and this card will move to the
    // second.
    const latest = await cards
      .first()
      .getByText(/ shipped /)
      .innerText()
    await look('Shipments')
    await press(page, messages.request)
    await page.getByText(/recently placed an order|Hace poco hizo/).waitFor()
    await look('Recent order')
    await press(page, messages.continueRequest)

    await page.getByRole('checkbox', { name: wordsOf('Ketone Strips') }).click()
    const submit = page.getByRole('button', { name: wordsOf(messages['requestSupplies.label.submitButton']) })
    await look('Request supplies')
    await submit.click()
    await page.getByText('Zip Code should be 5 digits').waitFor()
    await look('Request supplies to a wrong address')
    // The blank has to be dropped on the way: the details of the order further down show 94607.
    await field(page, messages['requestSupplies.label.zip']).fill('94 607')
    // Fails the first try only, so the second press sends the same form again without any change
    // to it.
    await spoil({ path: '/graphql', operation: 'CreateSuppliesRequest', status: 503, times: 1 })
    await submit.click()
    const failure = page.getByText(wordsOf(messages['requestSuppliesForm.errorText.submitErrorTitle']))
    await failure.waitFor()
    await look('Supplies not ordered')
    await submit.click()
    await page.getByText("You're all set!").waitFor()
    await look('Supplies ordered')
    await press(page, messages['successScreen.text.close'])
    // The old order must stand exactly second. If the failed try had left an order behind as well,
    // it would stand third.
    await cards.nth(1).getByText(latest).waitFor()
    await page.getByTestId('details-button').first().click()
    await page.getByTestId('supply-order-details').getByText(/94607/).waitFor()
    await look('Details of an order')
  },
)

journey(
  'a warning of a recent order that comes late covers neither another tab nor the order that was placed',
  async ({ page, logIn, spoil }) => {
    const supplies = page.getByRole('checkbox', { name: wordsOf('Ketone Strips') })
    const warning = page.getByTestId('recent-order-modal')
    const openForm = async (delayMs: number) => {
      await spoil({ path: '/graphql', operation: 'GetSupplyOrders', delayMs, times: 1 })
      // The waiting starts before the menu opens the form, or a quick answer could be missed.
      const warned = page.waitForResponse(
        answer => !!answer.request().postData()?.includes('GetSupplyOrders'),
      )
      await openFromMenu(page, messages.requestSupplies)
      await supplies.waitFor()
      // Wrapped in an object because an async function that returns a bare promise waits for it,
      // and openForm would then end only after the late answer.
      return { warned }
    }
    await logIn('reversal')
    const first = await openForm(3000)
    await page.getByRole('tab', { name: wordsOf('Coaching') }).click()
    await first.warned
    // count() doesn't wait, so a warning that is wrongly drawn gets half a second to appear before
    // the check.
    await page.waitForTimeout(500)
    assert.equal(await warning.count(), 0)
    await page.getByRole('tab', { name: wordsOf('Today') }).click()
    await press(page, messages.viewPastOrders)
    await page.getByTestId('supply-order-card').first().waitFor()
    // Goes back through the screens in reverse order: from the shipments to the form, and from the
    // form to where it was opened.
    for (const title of [messages.mySupplyShipments, messages.requestSupplies]) {
      await page.getByRole('heading', { name: wordsOf(title), level: 1 }).waitFor()
      await press(page, messages.back)
    }

    // The delay is longer than before because the whole order has to be placed before the answer
    // about recent orders arrives.
    const second = await openForm(8000)
    await supplies.click()
    // This press is stopped by the Zip Code of the account, as in the journey above. The next one
    // places the order.
    await press(page, messages['requestSupplies.label.submitButton'])
    await field(page, messages['requestSupplies.label.zip']).fill('94607')
    await press(page, messages['requestSupplies.label.submitButton'])
    await page.getByText("You're all set!").waitFor()
    await second.warned
    await page.waitForTimeout(500)
    assert.equal(await warning.count(), 0)
  },
)

journey(
  'while an order is sent its form is locked, and who has left it by then reads in a banner that the order failed',
  async ({ page, logIn }) => {
    const submit = page.getByRole('button', { name: wordsOf(messages['requestSupplies.label.submitButton']) })
    // Locked fields are hidden from screen readers.
    const find = (role: 'checkbox' | 'textbox', name: MessageDescriptor) =>
      page.getByRole(role, { name: wordsOf(name), includeHidden: true })
    const lancets = find('checkbox', messages['requestSupplies.label.lancets'])
    const street = find('textbox', messages['requestSupplies.label.address1'])
    const error = page.getByText(wordsOf(messages['requestSuppliesForm.errorText.submitErrorTitle']))
    /** Sends an order that gets no answer until the returned function lets it fail. */
    const send = async () => {
      const isOrder = (request: Request) => !!request.postData()?.includes('CreateSuppliesRequest')
      const sent = page.waitForRequest(isOrder)
      // The promise below replaces this at once with its own resolve. The empty function is there
      // because the compiler can't see that.
      let fail = () => {}
      const failed = new Promise<void>(resolve => (fail = resolve))
      // The newest route is asked first, so the handler of the second call of send takes the
      // second order, and failFirst has no say in it.
      await page.route('**/graphql', async route => {
        // Other operations use the same path and must go on, or the page would hang along with the
        // order.
        if (!isOrder(route.request())) return route.fallback()
        await failed
        return route.fulfill({ status: 503 })
      })
      await submit.click()
      await sent
      return fail
    }

    await logIn('reversal')
    await openFromMenu(page, messages.requestSupplies)
    await press(page, messages.continueRequest)
    await page.getByRole('checkbox', { name: wordsOf('Ketone Strips') }).click()
    await submit.click()
    await field(page, messages['requestSupplies.label.zip']).fill('94607')
    const failFirst = await send()
    await submit.and(page.locator('[aria-busy=true]')).waitFor()
    await street.focus()
    await page.keyboard.type('9')
    // Without force the click would wait for the checkbox to be enabled, which it isn't until the
    // order has failed.
    await lancets.click({ force: true })
    failFirst()
    await error.waitFor()
    assert.equal(await street.inputValue(), '12 Harbor Street')
    assert.ok(!(await lancets.isChecked()))
    // Now without force, which shows that the failure has unlocked the form.
    await lancets.click()
    assert.ok(await lancets.isChecked())

    const failSecond = await send()
    // The form is left while its order still waits, so the error has to reach the patient in a
    // banner elsewhere.
    await press(page, messages.back)
    failSecond()
    const banner = /^(Request Supplies: There was an error|Solicitar suministros: Hubo un error)/
    await page.getByRole('alert').getByText(banner).waitFor()
  },
)

journey('of many shipments only those near the window are drawn', async ({ page, logIn, spoil }) => {
  // The index runs from 0 to 59 and makes both the ID and the date of a delivery unique, so the
  // text 2020-01-59 finds just the last card.
  const deliveries = Array.from({ length: 60 }, (_, index) => ({
    orderId: `ZS-${index}`,
    shippedDate: `2020-01-${index}`,
    carrier: null,
    trackingNumber: null,
    trackingUrl: null,
    address: '',
    items: [],
  }))
  const body = { data: { patientSupplyDeliveries: { zeltoId: '', deliveries } } }
  await spoil({ path: '/graphql', operation: 'GetSupplyOrders', body })
  await logIn('reversal')
  await openFromMenu(page, messages.mySupplyShipments)
  const cards = page.getByTestId('supply-order-card')
  await cards.first().waitFor()
  assert.ok((await cards.count()) < 30)
  // The wheel scrolls what is under the mouse, so the mouse has to be over the list first.
  await cards.first().hover()
  const last = cards.filter({ hasText: '2020-01-59' })
  // The last card isn't in the page until the window comes near it, so there is nothing to scroll
  // to yet. The loop scrolls 1000 pixels at a time until it is drawn.
  while (!(await last.count())) await page.mouse.wheel(0, 1000)
  await last.scrollIntoViewIfNeeded()
  await last.getByRole('button').last().click()
  await page.getByTestId('supply-order-details').getByText('ZS-59').waitFor()
})
