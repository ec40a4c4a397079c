import assert from 'node:assert/strict'
import { journey } from './journey'

journey(
  'the debug menu changes the back end, also for the next start',
  async ({ page, button, look }) => {
    const picker = page.getByRole('combobox', { name: 'API URL' })
    const open = async () => {
      await button('Debug Menu 🛠').click()
      await page.getByRole('heading', { name: 'Debug Menu' }).waitFor()
    }
    await open()
    await picker.selectOption('Staging')
    await page.getByText('https://my.staging.zelto.example').waitFor()
    await look('Debug menu')
    await page.getByRole('button', { name: 'Close' }).press('Enter')
    await page.getByText(/— Staging/).waitFor()

    await page.reload()
    await open()
    assert.equal(await picker.locator(':checked').textContent(), 'Staging')
    await page.getByText('https://my.staging.zelto.example').waitFor()
  },
  { configuration: { DEBUG_MODE: 'yes' } },
)
