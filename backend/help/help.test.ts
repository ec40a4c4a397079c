import { SUPPORT_TOPICS } from '@zelto/chat/resources/supportTopics'
import { FEEDBACK_FORM_URL } from '@zelto/utils/feedbackFormUrl'
import { HELP_CENTER_URL, SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import * as settings from '../../app/settings'
import { Calls } from '../server/calls'
import { makeOutsideServices } from '../server/outsideServices'

const linked = [
  ...Object.values(settings).filter(
    (address): address is string => typeof address === 'string' && address.startsWith(HELP_CENTER_URL),
  ),
  ...SUPPORT_TOPICS.map(({ forwardedUrl }) => forwardedUrl),
  HELP_CENTER_URL,
  `${SUPPORT_REQUEST_URL}?ticket_form_id=1`,
]

test('the help centre has all pages that the app links to, in both languages, and no link in them is dead', async () => {
  const outside = makeOutsideServices(new Calls())
  const read = async (path: string) => (await outside.inject(path)).payload
  const seen = new Map<string, string>()
  const visit = async (path: string) => {
    if (seen.has(path)) return
    const page = await read(path)
    seen.set(path, /<h1>(.*)<\/h1>/.exec(page)?.[1] ?? `${path} isn't there`)
    for (const [, link] of page.matchAll(/href="([^"]+)"/g)) await visit(link!)
  }
  for (const address of linked) {
    const { pathname, search } = new URL(address)
    await visit(pathname + search)
    await visit(pathname.replace('/en-us', '/es-us') + search)
  }
  expect(seen.size).toBeGreaterThan(2 * new Set(linked).size - 1)
  const headings = [...seen]
  expect(headings.filter(([, heading]) => heading.includes("isn't there"))).toEqual([])
  const inSpanish = headings.filter(([path]) => path.includes('/es-us'))
  expect(
    inSpanish.filter(([path, heading]) => heading === seen.get(path.replace('/es-us', '/en-us'))),
  ).toEqual([])
})

test("the form for feedback has the number of the food filled in, and can't be made to run anything", async () => {
  const outside = makeOutsideServices(new Calls())
  const { pathname } = new URL(FEEDBACK_FORM_URL)
  const { payload } = await outside.inject(
    `${pathname}?usp=pp_url&entry.1320641055=${encodeURIComponent('7"><script>')}`,
  )
  expect(payload).toContain('value="7&#34;&#62;&#60;script&#62;"')
})
