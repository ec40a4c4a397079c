import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import type { Page } from 'playwright-core'
import { startBackend } from '../backend/backend'
import { PACE, type Pace } from '../backend/enrollment/enrollmentTeam'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import type { Call, Fault } from '../backend/server/calls'
import type { Mail } from '../backend/server/mails'
import { MADE_UP_CAMERA, type OpenedPage, openSite } from './browser'
import { restartBackendClock } from './hands/backendClock'
import { look, picturesFolder, testInViews, type View } from './look'
import { readWhenQuiet, untilQuiet } from './readWhenQuiet'
import { serve } from './serve'
import { takeFailurePictures } from './takeFailurePictures'

// Opened by the first journey that runs, since a file whose journeys take no pictures has none.
let site: ReturnType<typeof openSite> | undefined
after(async () => (await site)?.close())

/** Decides how long each call to the back end takes. Another one has calls overtake each other in other places. */
const LINE_SEED = process.env.LINE_SEED ?? '1'
/** How many times longer than on a phone each call takes. A slower line finds the same faults as a quicker machine. */
const LINE_FACTOR = Number(process.env.LINE_FACTOR ?? 1)

type Backend = Awaited<ReturnType<typeof startBackend>>

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`)

/** A message, or an English text. */
export type Text = MessageDescriptor | string

/** A text in one language. An English text is also translated, by the messages that have it. */
const translate = (language: string, text: Text, values?: Record<string, string>): string[] => {
  if (typeof text !== 'string') return [intlFor(language).formatMessage(text, values)]
  const found = Object.values(messages).filter(({ defaultMessage }) => defaultMessage === text)
  return [text, ...found.flatMap(message => translate(language, message))]
}

const inBothLanguages = (textsIn: (language: string) => string[]) =>
  new RegExp(`^(${['en', 'es'].flatMap(textsIn).map(escaped).join('|')})$`)

/** Matches a message or an English text in either language, so that a journey works in both. */
export const wordsOf = (text: Text, values?: Record<string, string>) =>
  inBothLanguages(language => translate(language, text, values))

/** What a journey does behind the scenes, at one of the local servers. */
const behind = (server: string, page: Page) => {
  const ask = async (path: string, fault?: Fault) => {
    const answer = await fetch(`${server}/_dev/${path}`, {
      method: fault ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json' },
      body: fault && JSON.stringify(fault),
    })
    assert.ok(answer.ok, `/_dev/${path} answers with ${answer.status}`)
    return answer
  }
  const read = async <Answer>(path: string) => {
    await untilQuiet(page)
    return (await (await ask(path)).json()) as Answer
  }
  return {
    read,
    /** Has it answer the next calls to a path in its own way. */
    spoil: (fault: Fault) => ask('faults', fault),
    mend: () => fetch(`${server}/_dev/faults`, { method: 'DELETE' }),
    callsTo: async (method: string, path: string) =>
      (await read<Call[]>('requests')).filter(call => call.method === method && call.path === path),
  }
}

/** The app or a page of a web portal in the hands of a person, and the back end behind it. */
const handsOn = (page: Page, { websiteUrl, enrollmentUrl, outsideUrl }: Backend, view: View) => {
  const menuButton = page.getByRole('button', { name: wordsOf('More') })
  /** A button of the app's own kind, which is called "… button". */
  const button = (text: Text) =>
    page.getByRole('button', {
      name: inBothLanguages(language =>
        translate(language, text).flatMap(label =>
          translate(language, messages.accessibilityButtonLabel, { label }),
        ),
      ),
    })
  const lastMail = async (to: string) => {
    const mail = (await behind(websiteUrl, page).read<Mail[]>('mails')).findLast(each => each.to === to)
    assert.ok(mail, `There is no mail to ${to}`)
    return mail
  }
  return {
    page,
    button,
    /** To be called on each new screen: checks its accessibility, or takes its pictures. No two have the same name. */
    look: async (name: string) => {
      await untilQuiet(page)
      await look(page, view, name)
    },
    /** What the sample people read. */
    language: view.language ?? 'en',
    /** A message or an English text in that language. */
    textOf: (text: Text) => translate(view.language ?? 'en', text).at(-1)!,
    /** The web page in view. Those of other tabs are in the page, too. */
    webPage: page.locator('iframe').filter({ visible: true }).contentFrame(),
    tabs: () => page.getByRole('tab').allTextContents(),
    /** Fills in the login form and sends it. */
    logIn: async (account: string, password = SAMPLE_PASSWORD) => {
      await page.getByRole('textbox', { name: wordsOf('Email') }).fill(`${account}@example.com`)
      await page.getByRole('textbox', { name: wordsOf('Password') }).fill(password)
      await page.keyboard.press('Enter')
    },
    /** Waits until the patient's first screen is there. */
    seeToday: () => menuButton.waitFor(),
    /** Logs out by the side menu of Today. */
    logOut: async () => {
      await menuButton.click()
      await button('Log out').click()
    },
    ...behind(websiteUrl, page),
    /** The same for the services outside the programme. */
    outside: behind(outsideUrl, page),
    /** Opens the link of the last mail or text message to this address or number, as its reader would. */
    openMail: async (to: string) => {
      await page.goto((await lastMail(to)).link)
    },
    /** The code in the last text message to this number. */
    readCode: async (phone: string) => /\d{6}/.exec((await lastMail(phone)).text)![0],
    /** Calls the enrollment portal behind the app's back. */
    callPortal: async (authorization: string, method: string, path: string, body?: object) => {
      const answer = await fetch(enrollmentUrl + path, {
        method,
        headers: { authorization, 'Content-Type': 'application/json' },
        body: body && JSON.stringify(body),
      })
      assert.ok(answer.ok, `${path} answers with ${answer.status}`)
      return answer
    },
  }
}

interface PortalOptions {
  /** The size of the window, unless pictures are taken. */
  size?: View['size']
  userAgent?: string
}

export type Hands = ReturnType<typeof handsOn> & {
  /** Opens a page of a web portal, by its address, beside what is open already. */
  openPortal: (address: string, options?: PortalOptions) => Promise<ReturnType<typeof handsOn>>
}

/**
 * A test in the exported app. Each has a new page and a back end of its own, whose ports are free ones, so that journeys
 * run beside `npm start`. It fails on any error in the page, but for what the browser says of a refused call: `expected`
 * names others. `configuration` adds to what the app is built with. `locale` is the language of the browser. `pace` is that
 * of the enrollment team. With `portal`, the address of a web portal's page, that page takes the place of the app.
 */
export const journey = (
  name: string,
  go: (hands: Hands) => Promise<void>,
  {
    expected = /^Failed to load resource/,
    configuration = {},
    locale,
    pace,
    portal,
    ...portalOptions
  }: {
    expected?: RegExp
    configuration?: object
    locale?: string
    pace?: Partial<Pace>
    portal?: string
  } & PortalOptions = {},
) => {
  // Journeys that never call `look` have no pictures.
  if (picturesFolder && !/\blook\b/.test(go.toString())) return void test.skip(name)
  testInViews(name, async view => {
    const backend = await startBackend({
      websitePort: 0,
      enrollmentPort: 0,
      outsidePort: 0,
      language: view.language,
      pace: { ...PACE, ...pace },
      recipeSite: 'https://home-cooking.example',
      lineSeed: LINE_SEED,
      lineFactor: LINE_FACTOR,
    })
    const servers: { close: () => unknown }[] = [backend]
    const pages: OpenedPage[] = []
    /** Without an address it opens the app. */
    const openHands = async (url?: string, { size = view.size, userAgent }: PortalOptions = {}) => {
      const { openPage } = await (site ??= openSite('app', MADE_UP_CAMERA))
      const opened = await openPage({
        ...(url && { url }),
        viewport: picturesFolder ? view.size : size,
        userAgent,
        expected,
        locale: locale ?? view.language,
        nativeConfiguration: {
          URL_ENVIRONMENT: 'LOCALHOST',
          WEBSITE_URL: backend.websiteUrl,
          ENROLLMENT_URL: backend.enrollmentUrl,
          OUTSIDE_URL: backend.outsideUrl,
          ...configuration,
        },
      })
      pages.push(opened)
      readWhenQuiet(opened.page, backend.readLine)
      return handsOn(opened.page, backend, view)
    }
    const openPortal = async (address: string, options?: PortalOptions) => {
      const website = await serve('gallery', backend.websiteUrl)
      servers.push(website)
      return openHands(website.url + address, options)
    }
    try {
      const hands = await (portal ? openPortal(portal, portalOptions) : openHands())
      await go({ ...hands, openPortal })
      // Before any page closes: a failure takes pictures of those that are open.
      for (const page of pages) page.checkErrors()
      for (const page of pages) await page.close()
    } catch (error) {
      const pictures = await takeFailurePictures(
        name,
        pages.map(({ page }) => page),
      )
      const note = ['', ...pictures, `(with LINE_SEED=${LINE_SEED} LINE_FACTOR=${LINE_FACTOR})`].join('\n')
      if (error instanceof Error) {
        // Node 20 prints the message, Node 24 the stack. The stack copies the message when it is first read, so it is
        // extended first.
        error.stack += note
        error.message += note
      }
      throw error
    } finally {
      restartBackendClock()
      for (const server of servers) await server.close()
    }
  })
}
