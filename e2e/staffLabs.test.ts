import assert from 'node:assert/strict'
import { formatDate } from '@zelto/utils/dates'
import { addDays } from '@zelto/utils/days'
import type { DiagnosticReport } from '@zelto/wire/labResults'
import type { Locator, Page, Route } from 'playwright-core'
import { makePdf } from '../backend/webPages/makePdf'
import { loseAnswer } from './hands/applicantOn'
import { isFocused, keyboardOn } from './hands/keyboardOn'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { staffOn } from './hands/staffOn'
import { journey } from './journey'

const size = { width: 1280, height: 800 }
/** Somebody with three years of results, and somebody without any. */
const JORDAN = { portal: '/staff/user_detail/1001/labs', size }
const RILEY = { portal: '/staff/user_detail/1003/labs', size }

/** The sets that are stored of a patient, as a colleague reads them. */
const setsOf = (page: Page, userId: number) =>
  page.evaluate(async (id): Promise<DiagnosticReport[]> => {
    const answer = await fetch(`/labs/lab_results?zelto_id=00000000-0000-4000-8000-00000000${id}`)
    return answer.json()
  }, userId)

/** Everything that was measured in the sets. */
const valuesIn = (sets: DiagnosticReport[]) =>
  sets.map(({ result = [] }) =>
    result
      .flatMap(({ related = [] }) => related)
      .map(({ valueQuantity, valueString }) => valueQuantity?.value ?? valueString),
  )

/** Answers the browser's questions, and keeps their texts. */
const answerDialogs = (page: Page, isAccepted: () => boolean = () => true) => {
  const asked: string[] = []
  page.on('dialog', dialog => {
    asked.push(dialog.message())
    void (isAccepted() ? dialog.accept() : dialog.dismiss())
  })
  return asked
}

const dayBefore = (days: number) => formatDate(addDays(new Date(), -days), 'MM/dd/yyyy')

const PDF = { name: 'report.pdf', mimeType: 'application/pdf', buffer: Buffer.from(makePdf('Report')) }

journey(
  'a report is typed in by keyboard alone, and then the next one',
  async ({ page, look }) => {
    const { logIn, button, field, box, panel } = staffOn(page)
    const { reach, type } = keyboardOn(page)
    const goBackTo = async (target: Locator) => {
      while (!(await isFocused(target))) await page.keyboard.press('Shift+Tab')
    }
    answerDialogs(page)
    await logIn()
    await page.getByText('No lab results available').waitFor()
    await look('no lab results')
    await reach(button('Add New Result'), 'Enter')
    // The focus goes along: into the form, and into the fields of a panel that is ticked.
    const laboratory = page.getByRole('radio', { name: 'LabCorp' })
    await laboratory.waitFor()
    assert.ok(await isFocused(field('Collection Date')))
    await goBackTo(laboratory)
    await page.keyboard.press('Space')
    await reach(field('Collection Date'))
    await type(dayBefore(3))
    await reach(page.getByRole('combobox', { name: 'Ordering Physician' }))
    await type('amir')
    await page.keyboard.press('ArrowDown')
    await page.keyboard.press('Enter')
    await reach(box('Metabolic Panel'), 'Space')
    await type('105')
    await reach(field('Creatinine'))
    await type('0.9')
    await look('lab result form')
    await goBackTo(box('Lipids'))
    await page.keyboard.press('Space')
    await type('180,5')
    await page.getByLabel('Select file').setInputFiles(PDF)
    await reach(button('Remove'), 'Enter')
    await page.getByLabel('Select file').setInputFiles(PDF)
    await reach(button('Save and Start New'), 'Enter')
    // The set isn't stored without a value that nobody can read.
    await page.getByText('Error(s): Total Cholesterol').waitFor()
    await goBackTo(field('Total Cholesterol'))
    await type('180')
    await reach(button('Save and Start New'), 'Enter')
    await page.getByText('Lab result saved').waitFor()
    assert.equal(await field('Collection Date').inputValue(), '')
    assert.ok(await isFocused(laboratory))
    const [saved] = await setsOf(page, 1003)
    assert.equal(saved!.performer![0]!.actor!.display, 'LabCorp')

    await reach(field('Collection Date'))
    await type(dayBefore(2))
    await reach(box('A1C'), 'Space')
    await type('5.1')
    await reach(button('Save'), 'Enter')
    await panel('Hemoglobin A1c').getByText('5.1').waitFor()
    await panel('Metabolic Panel')
      .getByRole('cell', { name: /^105.*outside the reference range/ })
      .waitFor()
    await panel('Lipids').getByText('180').waitFor()
    await panel('Lipids').getByRole('link', { name: 'Zelto' }).waitFor()
    assert.ok(await isFocused(button('Add New Result')))
  },
  RILEY,
)

journey(
  'a stored result is corrected, though a colleague does so, too, and nothing that the form can’t show gets lost',
  async ({ page }) => {
    const { logIn, press, button, field, box, panel } = staffOn(page)
    let isAccepted = true
    const asked = answerDialogs(page, () => isAccepted)
    const original = '31,<3,91,12'
    const editOctober = () =>
      panel('Albumin')
        .getByRole('button', { name: /report$/ })
        .click()
    const vitaminSet = async () =>
      (await setsOf(page, 1001)).find(({ result }) => result?.some(({ code }) => code?.text === 'Vitamin D'))!
    await logIn()
    await panel('Albumin').waitFor()
    const opened = await vitaminSet()
    await editOctober()
    // No blood was taken on a day still to come.
    const day = await field('Collection Date').inputValue()
    await field('Collection Date').fill('11/16/2962')
    // The error moves the box that is being pressed, and the press counts all the same.
    await box('Clinical Trial').click()
    await page.getByText('Please enter a valid date (MM/DD/YYYY)').waitFor()
    await field('WBC').waitFor()
    await field('Collection Date').fill(day)
    // Nothing that is half typed is passed over, not even after the field was left.
    const halfTyped: [Locator, string][] = [
      [field('Collection Date'), '11/16/202'],
      [page.getByRole('combobox', { name: 'Ordering Physician' }), 'ami'],
      [field('WBC'), '1,200'],
    ]
    const before: string[] = []
    for (const [target, text] of halfTyped) {
      before.push(await target.inputValue())
      await target.fill(text)
    }
    await press('Save')
    await page.getByText('Error(s): Collection Date, Ordering Physician, WBC').waitFor()
    for (const [index, [target, text]] of halfTyped.entries()) {
      assert.equal(await target.inputValue(), text)
      await target.fill(before[index]!)
    }
    await field('WBC').fill('7')

    // Meanwhile a colleague corrects the same set.
    await page.evaluate(async set => {
      const [first, ...others] = set.result!
      first!.related![0]!.valueQuantity!.value = 6.2
      const result = [first!, ...others].map(({ related, ...each }) => ({ ...each, hasMember: related }))
      const body = JSON.stringify({ lab_result: { ...set, result } })
      const headers = { 'Content-Type': 'application/json' }
      await fetch(`/labs/lab_result/${set.id}`, { method: 'PATCH', headers, body })
    }, opened)
    // Only if both have changed the same, one of them has to give way.
    await field('HbA1c').fill('6.3')
    isAccepted = false
    await Promise.all([page.waitForEvent('dialog'), press('Save')])
    assert.match(asked.at(-1)!, /^Somebody else has changed/)
    assert.equal(valuesIn([await vitaminSet()]).join(), `6.2,${original}`)
    await field('HbA1c').fill('6.1')
    await press('Save')
    await page.getByText('Lab result saved').waitFor()
    assert.equal(valuesIn([await vitaminSet()]).join(), `6.2,<3,91,12,7,31`)
    isAccepted = true

    // A new result starts empty, whatever the browser's "Back" leads to.
    await editOctober()
    await page.goBack()
    await press('Add New Result')
    assert.equal(await field('Collection Date').inputValue(), '')
    assert.equal(await box('A1C').isChecked(), false)
    await press('Cancel')
    // Corrections outlast it.
    await editOctober()
    await field('WBC').fill('8')
    await page.goBack()
    await page.goBack()
    await button('Add New Result').waitFor()
    await page.goForward()
    await page.goForward()
    assert.equal(await field('WBC').inputValue(), '8')
    await page.reload()
    await panel('Lipids').waitFor()
  },
  JORDAN,
)

journey(
  'over a bad line each result is stored once, and nothing typed is lost',
  async ({ page, look, spoil, mend }) => {
    const { logIn, press, button, field, box, panel } = staffOn(page)
    const saveError = page.getByText('Unable to save lab result')
    const asked = answerDialogs(page)
    const A1C = 'HbA1c'
    const save = () => button('Save').dblclick()
    await logIn()
    await press('Add New Result')
    await box('A1C').click()
    await field(A1C).fill('5.1')
    await press('Save')
    await page.getByText('Error(s): Missing collection date').waitFor()
    await field('Collection Date').fill(dayBefore(3))
    // The first file takes longer to read than the second.
    await page.evaluate(() => {
      const { readAsDataURL } = FileReader.prototype
      const waiting: (() => void)[] = []
      FileReader.prototype.readAsDataURL = function (file) {
        if (!waiting.length) return void waiting.push(() => readAsDataURL.call(this, file))
        this.addEventListener('loadend', waiting[0]!)
        return readAsDataURL.call(this, file)
      }
    })
    await page.getByLabel('Select file').setInputFiles(PDF)
    // Until then nobody can save the set without it.
    await page.getByRole('button', { name: 'Save', exact: true, disabled: true }).waitFor()
    await page.getByLabel('Select file').setInputFiles({ ...PDF, name: 'a.pdf', buffer: Buffer.from('a') })

    // The report is stored, but a server in between gives up before the answer comes, and the list can't be loaded.
    const answerTooLate = async (route: Route) => {
      await route.fetch()
      await route.fulfill({ status: 504 })
    }
    await page.route('**/labs/lab_results', answerTooLate, { times: 1 })
    await save()
    await saveError.waitFor()
    await look('lab result that was not saved')
    await spoil({ path: '/labs/lab_results', method: 'GET', status: 500, times: 1 })
    await save()
    await page.getByText('Error: 500 Internal Server Error').waitFor()
    await field(A1C).fill('5.2')

    // The login ends in between.
    await page.context().clearCookies()
    await save()
    await logIn()
    await button('staff').waitFor({ state: 'detached' })
    await spoil({ path: '/labs/lab_results', method: 'GET', delayMs: 1000, times: 1 })
    await save()
    // Whoever goes back in the meantime can't send it once more.
    await page.goBack()
    assert.ok(await button('Save').isDisabled())
    await panel('Hemoglobin A1c').getByText('5.2').waitFor()
    const stored = await setsOf(page, 1003)
    assert.deepEqual(valuesIn(stored), [[5.2]])
    const files = stored[0]!.presentedForm!
    assert.deepEqual(
      files.map(({ title }) => title),
      ['a.pdf', PDF.name],
    )

    // A correction, too: a lost answer is no colleague's change.
    await panel('Hemoglobin A1c')
      .getByRole('button', { name: `${dayBefore(3)} report` })
      .click()
    await field(A1C).fill('5.3')
    await page.route('**/labs/lab_result/*', loseAnswer, { times: 1 })
    await save()
    await saveError.waitFor()
    await field(A1C).fill('5.4')
    await button('Remove').first().click()
    await save()
    await panel('Hemoglobin A1c').getByText('5.4').waitFor()
    const corrected = await setsOf(page, 1003)
    assert.deepEqual(valuesIn(corrected), [[5.4]])
    // The file that was taken off is gone everywhere.
    assert.deepEqual(corrected[0]!.presentedForm, files.slice(1))
    assert.equal(await page.evaluate(async url => (await fetch(url)).status, files[0]!.url!), 404)
    assert.deepEqual(asked, [])

    await mend()
    await spoil({ path: '/labs/lab_results', method: 'GET', body: 'null', times: 1 })
    await page.reload()
    await page.getByText('Unable to load lab results for this patient.').waitFor()
    await look('lab results that were not loaded')
    await press('Try Again')
    await panel('Hemoglobin A1c').getByText('5.4').waitFor()
  },
  RILEY,
)

journey(
  'staff read three years of results, and the files of each kind',
  async ({ page, look, callsTo }) => {
    const { logIn, button, box, panel } = staffOn(page)
    const a1c = panel('Hemoglobin A1c')
    const column = a1c.getByRole('columnheader')
    const files = a1c.getByRole('button', { name: 'Zelto', exact: true })
    await logIn()
    await a1c.waitFor()
    await look('lab results')
    assert.equal(await column.count(), 1 + 5)
    await a1c.getByRole('button', { name: 'Next' }).click()
    assert.equal(await column.count(), 1 + 4)
    // The table shows its last page, and stays there after a return to the tab and in a narrower window.
    const previous = a1c.getByRole('button', { name: 'Previous' })
    assert.ok(await isFocused(previous))
    await Promise.all([page.waitForResponse(/lab_results/), leaveAndReturn(page)])
    const size = page.viewportSize()!
    await page.setViewportSize({ width: 700, height: size.height })
    await page.getByLabel('Lab Results').waitFor()
    assert.ok(await isFocused(previous))
    await page.setViewportSize(size)
    await page.getByRole('combobox', { name: 'Period' }).selectOption({ label: 'All time' })
    await a1c.getByRole('button', { name: 'Next' }).click()
    assert.equal(await column.count(), 1 + 5)
    await a1c.getByRole('button', { name: 'Next' }).click()

    // Where the data comes from shows by focus, too.
    await a1c.getByRole('group', { name: 'Electronically Imported' }).last().focus()
    await a1c.getByText('Electronically Imported').waitFor()
    await page.keyboard.press('Escape')
    await a1c.getByText('Electronically Imported').waitFor({ state: 'detached' })
    await files.click()
    await look('files of a lab result')
    await page.keyboard.press('Escape')
    for (const [name, holder] of [
      ['Report.pdf', 'iframe[src^="blob:"]'],
      ['Page 1.png', 'img[src^="blob:"]'],
      ['Summary.html', 'h1'],
    ] as const) {
      await files.click()
      const [opened] = await Promise.all([
        page.context().waitForEvent('page'),
        page.getByRole('menuitem', { name }).click(),
      ])
      await opened.locator(holder).waitFor()
      await opened.close()
      // The menu is still open for the next file, and a press on its button would close it.
      await page.keyboard.press('Escape')
    }
    assert.equal(await page.evaluate(() => localStorage.getItem('stolen')), null)
    await button('Deselect All').click()

    // Where tables scroll, all files are in sight below a single row, too.
    await page.setViewportSize({ width: 700, height: size.height })
    await box('Hemoglobin A1c').click()
    await files.first().click()
    const [menu, tables] = await Promise.all(
      [page.getByRole('menu'), page.getByLabel('Lab Results')].map(area => area.boundingBox()),
    )
    assert.ok(menu!.y + menu!.height < tables!.y + tables!.height)
    await page.keyboard.press('Escape')
    await page.setViewportSize(size)
    await box('Hemoglobin A1c').click()

    await box('Other Panels').click()
    await panel('Antinuclear Antibodies').getByText('1:64').waitFor()
    assert.equal(await panel('Lipids').count(), 0)
    // Three queries, and the header's once more after the return to the tab.
    assert.equal((await callsTo('POST', '/graphql')).length, 4)
  },
  JORDAN,
)
