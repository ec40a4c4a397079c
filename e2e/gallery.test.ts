import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { openSite } from './browser'
import { findViolations } from './findViolations'
import { picturesFolder, takePicture, testInViews } from './look'

let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery')
})
after(() => gallery?.close())

const FONTS = ['normal', 'largest']

interface GalleryPage {
  title: string
  hash: string
}

const listPages = async (page: Page): Promise<GalleryPage[]> => {
  const links = page.locator('nav a:not(.name)')
  await links.first().waitFor({ state: 'attached' })
  return links.evaluateAll(all =>
    all.map(link => ({ title: link.textContent, hash: (link as HTMLAnchorElement).hash })),
  )
}

const show = async (page: Page, { title, hash }: GalleryPage, language: string, font: string) => {
  await page.evaluate(to => void (location.hash = to), `${hash}&language=${language}&size=${font}`)
  await page.getByRole('heading', { name: title, exact: true, level: 2 }).waitFor()
}

/** The text of the first element that reaches over the right edge of the window and can't be scrolled into it. */
const findTooWide = (page: Page) =>
  page.evaluate(() => {
    const elements = [...document.querySelectorAll('main *')]
    const cut = elements.filter(element => getComputedStyle(element).overflowX === 'hidden')
    const scrolled = [
      ...elements.filter(element => /auto|scroll/.test(getComputedStyle(element).overflowX)),
      // Pages side by side that can't be swiped.
      ...cut.filter(element => element.querySelector('[inert]')),
    ]
    return elements.find(
      element =>
        element.getBoundingClientRect().right > innerWidth + 1 &&
        // Without a text it is a background, which may be cut off.
        !(element.textContent ? scrolled : [...scrolled, ...cut]).some(
          area => area !== element && area.contains(element),
        ),
    )?.textContent
  })

if (picturesFolder)
  testInViews('pictures of the gallery', async view => {
    const { page, close } = await gallery.openPage({ viewport: view.size })
    // Only the samples, in two columns on a wide window. What measures its own content can't do so in columns.
    await page.addStyleTag({
      content: `header, .notes, small { display: none !important }
        #root, main { display: block !important }
        main:not(:has([data-testid=ActivityList_SectionList], [data-testid=message-input])) { columns: 560px }`,
    })
    // If the largest texts fit into the narrowest window, they fit into the others.
    const fonts = view.size.width === 320 ? FONTS : ['normal']
    for (const each of await listPages(page))
      for (const font of fonts) {
        await show(page, each, view.language!, font)
        const name = font === 'normal' ? each.title : `${each.title}, ${font}`
        if (await page.locator('.sample').count()) await takePicture(page, view, 'gallery', name)
      }
    await close()
  })
else {
  test('each page of the gallery is accessible, and fits into the narrowest window', async () => {
    const { page, close } = await gallery.openPage({ viewport: { width: 320, height: 568 } })
    const wrong: string[] = []
    for (const each of await listPages(page)) {
      await show(page, each, 'en', 'normal')
      for (const violation of await findViolations(page)) wrong.push(`${each.title}: ${violation}`)
      for (const language of ['en', 'es'])
        for (const font of FONTS) {
          await show(page, each, language, font)
          const text = await findTooWide(page)
          if (text !== undefined) wrong.push(`${each.title}, ${language}, ${font}: too wide: ${text}`)
        }
    }
    assert.deepEqual(wrong, [])
    await close()
  })

  test('the searches ignore case and accents, and show the code for what they find', async () => {
    const { page, close } = await gallery.openPage()
    const cases = [
      ['Components, icons, colours', 'BUTTON', "import { Button } from '@zelto/components/buttons/Button'"],
      ['Components, icons, colours', 'eye', "import { IconEye } from '@zelto/icons/generatedSvgIcons'"],
      ['Components, icons, colours', 'Kiwi', '<Icon name="fruit-kiwi" />'],
      ['Components, icons, colours', 'ironred700', 'Colors.ironRed700'],
      ['Messages', 'cerrar sesion', 'messages.logOut'],
    ]
    for (const [field, words, code] of cases) {
      await page.getByRole('searchbox', { name: field }).fill(words!)
      await page.getByText(code!, { exact: true }).waitFor()
    }
    await close()
  })

  test('a component is shown with its properties and their comments, a sample with its code', async () => {
    const { page, close } = await gallery.openPage()
    await page.getByRole('searchbox').first().fill('submitbutton')
    await page.getByText('Properties of SubmitButton').click()
    await page.getByText('The family of colours.').waitFor()
    await page.getByText('SubmitButton, in its form').click()
    await page.getByText('<SubmitButton labelMessage={messages.submit} />').waitFor()
    await close()
  })

  test('menus and tooltips open and close by keys alone, and the focus is then back where it was', async () => {
    const { page, close } = await gallery.openPage()
    const menus = (await listPages(page)).find(({ title }) => title === 'Menus and tables for staff')!
    await show(page, menus, 'en', 'normal')
    const press = async (...keys: string[]) => {
      for (const key of keys) await page.keyboard.press(key)
    }
    /** The name of what has the focus, and whether it is open. */
    const focused = () =>
      page.evaluate(() => {
        const { ariaLabel, textContent, ariaExpanded } = document.activeElement!
        return [ariaLabel ?? textContent, ariaExpanded]
      })
    const tabTo = async (name: string) => {
      for (let count = 0; count < 200 && (await focused())[0] !== name; count++) await press('Tab')
    }

    await tabTo('Add')
    await press('Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown')
    assert.deepEqual(await focused(), ['Referral', null])
    await press('Escape')
    assert.deepEqual(await focused(), ['Add', 'false'])
    await press('Enter', 'ArrowUp', 'Enter')
    await page.getByText('Referral', { exact: true }).waitFor()
    assert.deepEqual(await focused(), ['Add', 'false'])

    const explanation = messages.glucoseFastingDescription.defaultMessage
    await tabTo(explanation)
    await page.getByText(explanation).first().waitFor()
    await press('Escape')
    assert.deepEqual(await focused(), [explanation, 'false'])
    await close()
  })
}
