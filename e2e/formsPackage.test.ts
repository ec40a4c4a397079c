import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { openSite } from './browser'
import { keyboardOn, startIn } from './hands/keyboardOn'

test('a list of options at the end of a form is whole', async context => {
  const gallery = await openSite('gallery')
  context.after(() => gallery.close())
  const { page } = await gallery.openPage()
  await page.evaluate(() => void (location.hash = 'page=formsPackage'))
  const form = page.getByTestId('dynamic-form-listAtEnd-page')
  await form.getByRole('combobox').fill('e')
  const lastOption = form.getByRole('option', { name: 'Texas' })
  await lastOption.scrollIntoViewIfNeeded()
  const shownPart = await lastOption.evaluate(
    option =>
      new Promise<number>(resolve =>
        new IntersectionObserver(([entry]) => resolve(entry!.intersectionRatio)).observe(option),
      ),
  )
  assert.equal(shownPart, 1)
})

test('a form in Spanish leads from page to page by keys alone, and hands on all answers', async context => {
  const gallery = await openSite('gallery')
  context.after(() => gallery.close())
  const { page } = await gallery.openPage()
  await page.evaluate(() => void (location.hash = 'page=formsPackage&language=es'))
  const form = page.locator('.sample').first()
  await form.getByRole('heading', { name: 'Información de contacto' }).waitFor()
  await startIn(form)
  const { reach, type } = keyboardOn(page)
  const named = (role: 'button' | 'checkbox' | 'combobox' | 'radio' | 'textbox', name: string) =>
    form.getByRole(role, { name, exact: true })
  const next = named('button', 'Siguiente')
  const seeFocused = (target: Locator) => target.and(page.locator(':focus')).waitFor()
  const errors = () => form.getByRole('alert').allTextContents()
  const sent = async () => JSON.parse((await page.getByTestId('sent').textContent())!)

  await reach(next, 'Enter')
  await form.getByRole('alert').first().waitFor()
  assert.deepEqual(await errors(), ['Obligatorio', 'Obligatorio', 'Obligatorio'])
  // The first wrong field.
  await seeFocused(named('textbox', 'Nombre'))
  await type('Ana')
  await reach(named('textbox', 'Fecha de nacimiento (mes/día/año)'))
  await type('02291980')
  await reach(named('textbox', 'Teléfono'))
  await type('41555')
  await reach(named('combobox', 'Estado'))
  await type('york')
  await form.getByRole('option', { name: 'Nueva York' }).waitFor()
  await form.getByRole('option', { name: 'Nevada' }).waitFor({ state: 'detached' })
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await reach(named('checkbox', 'Necesito usar otra dirección para los envíos'), 'Space')
  await reach(next, 'Enter')
  assert.deepEqual(await errors(), ['El número debe tener el formato 999-999-9999'])
  await seeFocused(named('textbox', 'Teléfono'))
  await type('50132')
  await reach(next, 'Enter')

  await form.getByRole('heading', { name: 'Historial de salud' }).waitFor()
  await reach(next, 'Enter')
  await seeFocused(named('checkbox', 'Presión arterial elevada o hipertensión'))
  await page.keyboard.press('Space')
  await reach(named('textbox', 'Peso'))
  await type('182')
  await reach(next, 'Enter')
  await seeFocused(named('combobox', 'En general, ¿qué tan bien conoce su historial de salud?'))
  for (const key of ['ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key)
  await reach(next, 'Enter')
  await seeFocused(named('radio', 'Sí'))
  await page.keyboard.press('Space')
  await reach(named('textbox', 'Nombre o descripción breve de la cirugía'))
  await type('Apendicectomía')
  await reach(named('button', 'Agregar otra cirugía'), 'Enter')
  await reach(named('button', 'Atrás'), 'Enter')

  await named('textbox', 'Nombre').waitFor()
  assert.equal(await named('combobox', 'Estado').inputValue(), 'Nueva York')
  await reach(next, 'Enter')
  await named('textbox', 'Peso').waitFor()
  assert.equal(await named('textbox', 'Peso').inputValue(), '182')
  const removeButtons = named('button', 'Quitar')
  assert.equal(await removeButtons.count(), 2)
  await reach(removeButtons.last(), 'Enter')
  await reach(next, 'Enter')

  const notes = named('textbox', 'Información adicional')
  await reach(notes)
  await type('Trabajo de noche.')
  assert.equal((await sent()).isLastPage, false)
  await reach(named('button', 'Enviar'), 'Enter')
  await page.getByTestId('sent').getByText('Trabajo de noche.').waitFor()
  assert.deepEqual(await sent(), {
    isLastPage: true,
    name: 'Ana',
    born: '02/29/1980',
    phone: '415-555-0132',
    home: { state: 'newYork' },
    shipsElsewhere: true,
    source: 'gallery',
    conditions: ['highBloodPressure'],
    weight: '182',
    familiarity: 'somewhatFamiliar',
    hadSurgeries: 'yes',
    surgeries: [{ name: 'Apendicectomía' }],
    notes: 'Trabajo de noche.',
  })
})
