import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Ticket } from '../backend/help/tickets'
import { holdRequest } from './hands/holdRequest'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { openFromMenu } from './hands/openFromMenu'
import { journey, type Text, wordsOf } from './journey'

const SCREENSHOT = 'backend/server/pictures/meter.jpg'

journey(
  'help: from a form to its page and back, then a ticket with a photo over a bad line',
  async ({ page, logIn, button, look, spoil, outside, webPage }) => {
    const press = (name: Text) => page.getByRole('button', { name: wordsOf(name) }).click()

    await spoil({ path: '/api/v1/chat', method: 'GET', status: 404 })
    await logIn('spanish')
    // The details of a goal that was met.
    await press('Close')
    await page.getByRole('button', { name: 'Glucosa en sangre' }).first().click()
    await page.getByRole('link', { name: wordsOf('Open support article') }).click()
    await webPage.getByText('Si la pantalla muestra un mensaje:').waitFor()
    await webPage.locator('header').waitFor({ state: 'hidden' })
    await look('Help centre')

    const [form] = await Promise.all([
      page.waitForEvent('popup'),
      webPage.getByRole('link', { name: 'Enviar una solicitud' }).click(),
    ])
    assert.match(form.url(), /\/hc\/en-us\/requests\/new$/)
    await form.close()
    // The home page came first, and below it lies Today.
    await press('Back')
    await webPage.getByRole('heading', { name: 'How can we help?' }).waitFor()
    await press('Back')
    await page.locator('iframe').filter({ visible: true }).waitFor({ state: 'detached' })

    await page
      .getByRole('tab')
      .filter({ hasText: wordsOf(messages.coaching) })
      .click()
    await button('Contact Support').click()
    const subject = page.getByTestId('subject-input')
    const description = page.getByTestId('description-input')
    await subject.fill('My scale')
    await description.fill('It shows nothing.\n\n')
    await press('Add Screenshot')
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      press(messages.imagePickerChoosePhoto),
    ])
    await chooser.setFiles(SCREENSHOT)
    const screenshot = page.getByRole('button', { name: wordsOf(messages.deleteScreenshot, { number: '1' }) })
    await screenshot.waitFor()
    await look('Contact support')

    const alerted = (text: string) => page.getByRole('alert').filter({ hasText: text }).waitFor()
    await outside.spoil({ path: '/api/v2/requests', status: 503, times: 1 })
    await button('Submit').click()
    await alerted('Error Submitting Ticket')
    assert.deepEqual(
      [await subject.inputValue(), await description.inputValue(), await screenshot.count()],
      ['My scale', 'It shows nothing.\n\n', 1],
    )

    await outside.spoil({ path: '/api/v2/requests', delayMs: 500, times: 1 })
    await button('Submit').dblclick()
    await alerted('Ticket Submitted')
    assert.deepEqual(
      [await subject.inputValue(), await description.inputValue(), await screenshot.count()],
      ['', '', 0],
    )
    const [ticket, ...others] = await outside.read<Ticket[]>('tickets')
    assert.equal(others.length, 0)
    assert.deepEqual([ticket!.email, ticket!.subject], ['spanish@example.com', 'My scale'])
    assert.match(ticket!.body, /^It shows nothing\.\s+-{18}\s+Device Info:\s+userId: 1004\s/)
    assert.equal(ticket!.attachments.length, 1)
    assert.ok(ticket!.attachments[0]!.size > 1000)
  },
)

journey(
  'a ticket that is on its way when the session ends is still there if it does not arrive',
  async ({ page, logIn, button, spoil, mend, outside }) => {
    const subject = page.getByTestId('subject-input')
    const openSupport = async () => {
      await logIn('reversal')
      await openFromMenu(page, 'My Profile')
      await page
        .getByRole('button')
        .filter({ has: page.getByText(wordsOf('Email')) })
        .click()
      await page.getByRole('button', { name: wordsOf('Contact Support') }).click()
      await subject.waitFor()
    }
    await openSupport()
    await subject.fill('My scale')
    await page.getByTestId('description-input').fill('It shows nothing.')
    await outside.spoil({ path: '/api/v2/requests', status: 503, times: 1 })
    const request = holdRequest(page, '/api/v2/requests')
    await button('Submit').click()
    for (const path of ['/api/v1/chat', '/api/v1/refresh_token']) await spoil({ path, status: 401 })
    await leaveAndReturn(page)
    await button('Log in').waitFor()
    await mend()

    await openSupport()
    assert.equal(await subject.inputValue(), 'My scale')
    // Nothing is sent twice.
    await button('Submit').click()
    await (await request).continue()
    await page.getByRole('alert').filter({ hasText: 'Error Submitting Ticket' }).waitFor()
    assert.equal(await subject.inputValue(), 'My scale')
    assert.equal((await outside.callsTo('POST', '/api/v2/requests')).length, 1)
    await button('Submit').click()
    await page.getByRole('alert').filter({ hasText: 'Ticket Submitted' }).waitFor()
    assert.equal(await subject.inputValue(), '')
  },
)
