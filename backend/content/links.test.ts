import { readdirSync, readFileSync } from 'node:fs'
import { CHEAT_SHEET_ID, INTRODUCTORY_ARTICLE_ID } from '@zelto/experiences/contentIds'
import { selectEnrollmentRoot } from '../../app/navigation/enrollmentRoot'
import { normalizeTarget } from '../../app/navigation/normalizeTarget'
import { resolveTarget } from '../../app/navigation/resolveTarget'
import { ZELTO_WEBVIEW_SCREEN_ID } from '../../app/navigation/screenIds'
import { enrollmentActions, enrollmentSeries } from '../enrollment/enrollmentContent'
import { singleActionsOf } from '../journey/assignedActions'
import { makeJourney } from '../journey/content'
import { sayInBoth } from '../language'
import { makePeople } from '../samplePeople'
import { contentInAllLanguages, findContent, contentIn } from './library'
import { makeLocale } from './Locale'

const addresses = { site: 'http://localhost:3000', outsideUrl: 'http://127.0.0.1:3012' }

/** The ends of the links that the sources name: "/discover/content/…", and those of the older resource site. */
const linked = ['app', 'backend', 'experiences/src', 'packages']
  .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${String(file)}`))
  .filter(file => /\.tsx?$/.test(file) && !/node_modules|\.test\./.test(file))
  .flatMap(file => [
    ...readFileSync(file, 'utf8').matchAll(
      /(?:discover\/content\/|articlePath\('|\/guides\/)([\w-]+)(?=\/?['`])/g,
    ),
  ])
  .map(([, name]) => name!)

/** The names that aren't articles, but pages of the resource centre. */
const WITHOUT_ARTICLE = ['travelling']

test('an article stands behind each link', () => {
  expect(linked).toEqual(expect.arrayContaining(['a-quiet-evening', 'portion-sizes']))
  const locale = makeLocale('es', addresses)
  const missing = [...linked, CHEAT_SHEET_ID, INTRODUCTORY_ARTICLE_ID].filter(
    name => !findContent(locale, name),
  )
  expect(missing).toEqual(WITHOUT_ARTICLE)
})

test('a card that leads to an article has its title', () => {
  const locale = { ...makeLocale('en', addresses), say: sayInBoth }
  const courses = [...makeJourney(sayInBoth).flatMap(stage => stage.series), ...enrollmentSeries(sayInBoth)]
  const cards = [
    ...courses.flatMap(({ actions }) => actions),
    ...makePeople()
      .flatMap(singleActionsOf)
      .map(({ title, ctaLink }) => ({ title, link: ctaLink })),
  ]
  const opened = cards.flatMap(({ title, link }) => {
    const [, name] = /^\/discover\/content\/(.+)/.exec(link ?? '') ?? []
    return name ? [{ title, article: findContent(locale, name)?.title }] : []
  })
  expect(opened.length).toBeGreaterThan(20)
  expect(opened.filter(({ title, article }) => title !== article)).toEqual([])
})

test('each step of the enrollment leads to a screen that applicants have', () => {
  const links = enrollmentActions(sayInBoth).flatMap(({ link }) => link ?? [])
  expect(links.length).toBeGreaterThan(4)
  const openedBy = (id: string) => resolveTarget(selectEnrollmentRoot(true), normalizeTarget({ id }), { id })
  // Pages for which the app has no screen open in this one.
  const fallback = { kind: 'modal', screen: { component: { id: ZELTO_WEBVIEW_SCREEN_ID } } }
  for (const id of links) expect(openedBy(id)).not.toMatchObject(fallback)
})

test('each id belongs to one text, and each text is there in both languages', () => {
  const ids = contentInAllLanguages(makeLocale('en', addresses)).map(({ id }) => id)
  expect(new Set(ids).size).toBe(ids.length)
  const titlesIn = (language: 'en' | 'es') =>
    contentIn(makeLocale(language, addresses)).map(({ title }) => title)
  const english = titlesIn('en')
  expect(titlesIn('es').filter(title => english.includes(title))).toEqual([])
})
