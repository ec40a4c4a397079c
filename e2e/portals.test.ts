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
    await press('Casey Brook')
    const portal = await openPortal('/enrollment/insurance?version=2')
    await portal.page.getByRole('button', { name: 'spanish' }).click()
    await portal.page.getByText('Tiene cobertura').waitFor()
    assert.equal(await portal.page.locator('html').getAttribute('lang'), 'es')
  },
  { portal: '/staff/coverage', size: { width: 1280, height: 800 } },
)
