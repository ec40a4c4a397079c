import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import { openSite } from './browser'
import { findViolations } from './findViolations'
import { isFocused, keyboardOn, startIn } from './hands/keyboardOn'

let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery')
})
after(() => gallery?.close())

/** The first sample of a page of the gallery, or the one with this text. */
const openPage = async (address: string, text = '') => {
  const { page, close } = await gallery.openPage()
  await page.evaluate(to => void (location.hash = to), `page=${address}`)
  const form = page.locator('.sample', { hasText: text }).first()
  await startIn(form)
  return { page, form, close, ...keyboardOn(page) }
}

/** The window around the rows has the focus for a moment before them, and keys that come by then are lost. */
const FOCUSED_ROWS = '[role=combobox]:focus, [role=listbox]:focus'

test('an empty form says at each field what is wrong, and a filled one holds what was typed and chosen', async () => {
  const { page, form, close, reach, type } = await openPage('libraryForm')
  const field = (name: string) => form.getByRole('textbox', { name })
  const checkbox = (name: string | RegExp) => form.getByRole('checkbox', { name })
  const radio = (name: string, group?: string) =>
    (group ? form.getByRole('radiogroup', { name: group }) : form).getByRole('radio', { name, exact: true })
  const combobox = (name: string) => form.getByRole('combobox', { name })
  /** Opens the page of a dropdown, types and presses there, and is back at the dropdown. */
  const pick = async (name: RegExp, text: string, ...keys: string[]) => {
    const dropdown = form.getByRole('button', { name })
    await reach(dropdown, 'Enter')
    const list = page.getByRole('dialog')
    await list.locator(FOCUSED_ROWS).waitFor()
    await type(text)
    const others = list.getByRole('option').filter({ hasNotText: new RegExp(text, 'i') })
    await others.first().waitFor({ state: 'detached' })
    for (const key of keys) await page.keyboard.press(key)
    await list.waitFor({ state: 'detached' })
    assert.ok(await isFocused(dropdown), `The focus is back at ${name}`)
  }
  const submit = form.getByRole('button', { name: 'Submit' })

  await reach(submit, 'Enter')
  await form.getByRole('alert').first().waitFor()
  assert.deepEqual(await form.getByRole('alert').allTextContents(), [
    'Required',
    'Please enter a valid date (MM/DD/YYYY)',
    'Required number format 999-999-9999',
    ...Array<string>(5).fill('Required'),
    'Please log at least one item.',
    'Please choose a Reading Type',
    'Required',
  ])
  assert.equal(await form.locator('[role=radiogroup][aria-invalid=true]').count(), 2)
  assert.ok(await isFocused(field('First Name')), 'The first wrong field has the focus')

  await type('Ana')
  await reach(field('Date of Birth'))
  await type('02291980')
  await reach(field('Phone'))
  await type('4155550132')
  await pick(/^Suffix/, '', 'ArrowDown', 'Enter')
  await pick(/^Gender/, '', 'ArrowDown', 'ArrowDown', 'Enter')
  await pick(/^Gender, Male/, '', 'ArrowDown', 'Escape')
  await pick(/^City/, 'Ely', 'ArrowDown', 'Enter')
  await pick(/^Primary Language/, 'tag', 'ArrowDown', 'Enter')
  await reach(combobox('Feet'), '5')
  await reach(combobox('Inches'), '7')
  await reach(combobox('State'), 'ArrowDown', 'ArrowDown', 'Enter')
  await reach(radio('Female'), 'ArrowRight')
  await reach(checkbox('Headache'), 'Space')
  await reach(checkbox('None'), 'Space')
  assert.equal(await checkbox('Headache').isChecked(), false)
  await reach(radio('Fasting'), 'ArrowDown', 'ArrowDown')
  await reach(radio('Sometimes', 'Cravings'), 'ArrowUp')
  await reach(radio('Sometimes', 'Hunger'), 'Space')
  await reach(radio('Bad'), 'Space')
  await reach(checkbox('Ketones'), 'Space')
  await reach(checkbox('Blood Pressure'), 'Space')
  await reach(checkbox('I do not have my insurance card'), 'Space')
  await reach(checkbox(/^By submitting/), 'Space')
  await reach(submit, 'Enter')
  assert.deepEqual(JSON.parse((await page.getByTestId('sent').textContent())!), {
    name: 'Ana',
    born: '1980-02-29',
    phone: '415-555-0132',
    suffix: 'jr',
    gender: 'male',
    city: 'Ely',
    language: 'Tagalog',
    feet: 5,
    inches: 7,
    state: 'Nevada',
    sex: 'male',
    symptoms: ['none'],
    readingType: 'afterMeal',
    cravings: 'always',
    hunger: 'sometimes',
    mood: 'bad',
    supplies: ['strips', 'cuff'],
    card: 'missing',
    agreed: true,
  })
  assert.equal(await form.getByRole('alert').count(), 0)
  await close()
})

test('a questionnaire keeps each answer as it is typed, and says what is wrong with it', async () => {
  const { page, form, close, reach, type } = await openPage('questionnaires')
  await reach(form.getByRole('textbox', { name: 'LDL cholesterol' }))
  await type('54')
  await reach(form.getByRole('textbox', { name: 'Triglycerides' }))
  await type('< 9x')
  assert.deepEqual(await form.getByRole('alert').allTextContents(), [
    'Value should be above 55',
    String.raw`Does not match format: ^[<>] ?\d+$`,
  ])
  const { item } = JSON.parse((await page.getByTestId('response').textContent())!)
  assert.deepEqual(
    item[0].item.map(({ answer }: { answer: unknown[] }) => answer[0]),
    [{ valueDecimal: '54' }, { valueDecimal: '< 9x' }],
  )
  await close()
})

test("the kit's fields keep what is typed in its format, and a change of language keeps it, too", async () => {
  const { page, form, close, reach, type } = await openPage('kitFields', 'Your insurance card')
  const field = (name: RegExp) => form.getByRole('textbox', { name })
  const expectMet = async (count: number) => {
    await form
      .getByRole('img', { name: 'Met', exact: true })
      .nth(count - 1)
      .waitFor()
    assert.equal(await form.getByRole('img', { name: 'Met', exact: true }).count(), count)
  }
  await reach(field(/^Email/))
  await type('ana@example.com')
  await reach(field(/^Phone/))
  await type('4155550132')
  await reach(field(/^Date of Birth/))
  await type('02291980')
  await reach(field(/^Password/))
  await type('walk 3')
  await expectMet(1)
  await type(' Miles')
  await expectMet(3)
  await page.evaluate(() => void (location.hash = 'page=kitFields&language=es'))
  await field(/^Correo electrónico/).waitFor()
  assert.deepEqual(JSON.parse((await page.getByTestId('kit.values').textContent())!), {
    email: 'ana@example.com',
    phone: '415-555-0132',
    birthday: '02/29/1980',
    password: '•'.repeat(12),
    note: '',
    picture: '',
  })
  assert.equal(await field(/^Teléfono/).inputValue(), '415-555-0132')
  await close()
})

test('a picture is added and removed by keys, and the focus stays in its field', async () => {
  const { page, form, close, reach } = await openPage('kitFields', 'Your insurance card')
  const button = (name: string) => form.getByRole('button', { name })
  const field = form.getByRole('group', { name: 'Your insurance card' })
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    reach(button('Upload from library'), 'Enter'),
  ])
  await chooser.setFiles('backend/server/pictures/walk.jpg')
  await button('Remove').waitFor()
  assert.ok(await isFocused(field))
  await reach(button('Remove'), 'Enter')
  await button('Take picture').waitFor()
  assert.ok(await isFocused(field))
  await close()
})

test('a list in Spanish offers to add the typed text', async () => {
  const { page, form, close, reach, type } = await openPage('lists&language=es', 'Mixteco de la Sierra')
  const language = form.getByRole('button', { name: /Mixteco de la Sierra/ })
  await reach(language, 'Enter')
  await page.getByRole('dialog').locator(FOCUSED_ROWS).waitFor()
  await type('Otomí')
  await page.getByRole('option', { name: 'Agregar Otomí' }).waitFor()
  assert.deepEqual(await findViolations(page), [])
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: /Otomí/ }).waitFor()
  await close()
})

test('several items of a list are selected and removed by keys, and Escape closes the list', async () => {
  const { page, close, reach, type } = await openPage('lists', 'Mixteco de la Costa')
  const expectChosen = (text: string) => page.getByTestId('spoken').getByText(text, { exact: true }).waitFor()
  const field = page.getByRole('combobox', { name: 'Search Language' }).first()
  const list = page.getByRole('listbox')
  await reach(field)
  await list.waitFor()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await type('ná')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expectChosen('English, Náhuatl')
  await page.keyboard.press('Escape')
  await list.waitFor({ state: 'detached' })
  assert.ok(await isFocused(field))
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Enter')
  await expectChosen('Náhuatl')
  // The next Tab goes to what remains.
  await page.keyboard.press('Tab')
  assert.ok(await isFocused(page.getByRole('button', { name: 'Remove Náhuatl' }).first()))
  await close()
})

test('arrow keys go from tab to tab, and each shows its content', async () => {
  const { page, close, reach } = await openPage('tabs', 'Desayuno')
  const tab = (value: string) => page.getByRole('tab', { name: `Show contents for tab: ${value}` })
  await reach(tab('Almuerzo'), 'ArrowLeft')
  assert.ok(await isFocused(tab('Desayuno')))
  await page
    .getByRole('tabpanel', { name: 'Show contents for tab: Desayuno' })
    .getByText('Desayuno')
    .waitFor()
  assert.equal(await page.getByRole('tabpanel').count(), 1)
  await close()
})

test('every window closes by Escape, and the focus is back where it was', async () => {
  const windows = { kitSurfaces: /^Learn More/i, notices: /^Got it/i }
  for (const [key, name] of Object.entries(windows)) {
    const { page, close, reach } = await openPage(key)
    const openers = page.locator('.sample').getByRole('button', { name })
    await openers.first().waitFor()
    let opened = 0
    for (const opener of await openers.all()) {
      await reach(opener, 'Enter')
      const dialog = page.getByRole('dialog')
      if (
        !(await dialog.waitFor({ timeout: 2_000 }).then(
          () => true,
          () => false,
        ))
      )
        continue
      opened++
      await page.keyboard.press('Escape')
      await dialog.waitFor({ state: 'detached' })
      assert.ok(await isFocused(opener), `${key}: the focus is back at the button`)
    }
    assert.ok(opened > 1, `${key} has windows`)
    await close()
  }
})
