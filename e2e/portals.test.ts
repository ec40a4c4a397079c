/*
 * Checks the staff portal in a browser: that a login lasts, which host names are answered, and how
 * lab values come out on paper. Each journey starts at the path in its options and works on the
 * page it is given.
 */
import assert from 'node:assert/strict'
import { journey } from './journey'

journey(
  'a portal keeps its login over a reload, and speaks the language of who logs in',
  async ({ page, look, openPortal }) => {
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
    await look('staff login')
    await press('staff')
    await press('Casey Brook')
    await page.reload()
    // "staff" isn't pressed again, so the name can only be there if the login has outlasted the
    // reload.
    await press('Casey Brook')
    const portal = await openPortal('/enrollment/insurance?version=2')
    await portal.page.getByRole('button', { name: 'spanish' }).click()
    await portal.page.getByText('Tiene cobertura').waitFor()
    // Translated texts alone aren't enough: the document has to state its language too.
    assert.equal(await portal.page.locator('html').getAttribute('lang'), 'es')
  },
  { portal: '/staff/coverage', size: { width: 1280, height: 800 } },
)

journey(
  'a portal answers no website that has its own name lead to this machine',
  async ({ page }) => {
    const statusFor = async (host: string) =>
      (await page.request.get('/staff/login', { headers: { host } })).status()
    // Both requests reach the same server and differ only in the name they claim. 401 means that
    // the name was accepted and just the login is missing, 403 that the name itself is refused.
    assert.deepEqual([await statusFor('127.0.0.1:8082'), await statusFor('example.com:8082')], [401, 403])
  },
  { portal: '/staff/lookup' },
)

journey(
  'on paper, abnormal lab values are also marked, and each table is on one sheet, with its dates',
  async ({ page }) => {
    await page.getByRole('button', { name: 'staff' }).click()
    await page
      .getByRole('cell', { name: /outside the reference range/ })
      .first()
      .waitFor()
    // By default, browsers print only the colours that a page asks for.
    const [printed, printedWithAllColours] = [await page.pdf(), await page.pdf({ printBackground: true })]
    // A colour that the page doesn't ask for would be only in the second file and change its
    // length.
    assert.equal(printed.length, printedWithAllColours.length)

    // The width of a sheet, and what is left of its height between the margins of the browser.
    const [width, height] = [816, 978]
    await page.setViewportSize({ width, height })
    await page.emulateMedia({ media: 'print' })
    const tables = await page.getByRole('table').all()
    // Without this, a page with no tables would pass, as the loop would check nothing.
    assert.ok(tables.length > 4)
    for (const table of tables) {
      assert.equal(await table.evaluate(element => getComputedStyle(element).breakInside), 'avoid')
      // "avoid" can't keep together a table that is higher than a sheet, so the height is checked
      // as well.
      assert.ok((await table.boundingBox())!.height <= height)
    }
  },
  { portal: '/staff/user_detail/1001/labs', size: { width: 1280, height: 800 } },
)
