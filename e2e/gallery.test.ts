import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import { messages } from '@zelto/translations/messages'
import type { Locator, Page } from 'playwright-core'
import { openSite } from './browser'
import { findViolations } from './findViolations'
import { isFocused, keyboardOn, startIn } from './hands/keyboardOn'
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
    const outside = elements.filter(element => element.getBoundingClientRect().right > innerWidth + 1)
    // Nearly always: the styles of a whole page take long to read.
    if (!outside.length) return undefined
    const cut = elements.filter(element => getComputedStyle(element).overflowX === 'hidden')
    const scrolled = [
      ...elements.filter(element => /auto|scroll/.test(getComputedStyle(element).overflowX)),
      // Pages side by side that can't be swiped.
      ...cut.filter(element => element.querySelector('[inert]')),
    ]
    return outside.find(
      element =>
        // Without a text it is a background, which may be cut off.
        !(element.textContent ? scrolled : [...scrolled, ...cut]).some(
          area => area !== element && area.contains(element),
        ),
    )?.textContent
  })

if (picturesFolder)
  testInViews('pictures of the gallery', async view => {
    const { page, close } = await gallery.openPage({ viewport: view.size })
    // Only the samples, in two columns on a wide window. What measures its own content can't do so in columns, and a
    // hundred icons would take the browser half a minute.
    await page.addStyleTag({
      content: `header, .notes, small { display: none !important }
        #root, main { display: block !important }
        main:not(:has([data-testid=ActivityList_SectionList], [data-testid=message-input], .sample > :nth-child(100))) {
          columns: 560px
        }`,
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
      ['Messages', 'codigo postal', 'Ingrese un código postal de 5 dígitos válido'],
      ['Messages', '5 digit zip', 'Please enter a valid 5 digit zip code'],
      ['Messages', 'GetStarted', 'enrollment.leadCapture.getStarted'],
      ['Messages', 'longer password', 'Forms package: Password must be 8 characters or longer'],
      ['Messages', 'zzz', 'Found: 0'],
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
    await page.evaluate(() => void (location.hash = 'page=menus'))
    await startIn(page.locator('main'))
    const { reach } = keyboardOn(page)
    const seeClosed = async (button: Locator) => {
      assert.ok(await isFocused(button))
      assert.equal(await button.getAttribute('aria-expanded'), 'false')
    }

    const add = page.getByRole('button', { name: 'Add', exact: true })
    await reach(add, 'Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown')
    assert.ok(await isFocused(page.getByRole('menuitem', { name: 'Referral' }).first()))
    await page.keyboard.press('Escape')
    await seeClosed(add)
    await reach(add, 'Enter', 'ArrowUp', 'Enter')
    await page.getByText('Referral', { exact: true }).waitFor()
    await seeClosed(add)

    const icon = page.getByRole('button', { name: messages.glucoseFastingDescription.defaultMessage }).first()
    await reach(icon)
    await page.getByTestId('tooltip-popover').waitFor()
    await page.keyboard.press('Escape')
    await seeClosed(icon)
    await close()
  })

  test('a finger closes the menu of a button by a second press, or by one elsewhere', async () => {
    const { page, close } = await gallery.openPage()
    await page.evaluate(() => void (location.hash = 'page=menus'))
    for (const name of ['Add', 'Edit menu']) {
      const button = page.getByRole('button', { name, exact: true }).first()
      const see = (state: string) => button.and(page.locator(`[aria-expanded=${state}]`)).waitFor()
      for (const target of [button, page.locator('h2')]) {
        await button.tap()
        await see('true')
        // The menu covers the middle of its button.
        await target.tap({ position: { x: 12, y: 4 } })
        await see('false')
      }
    }
    await close()
  })
}
