import type { CollectionRecord, ContentRecord } from '@zelto/wire/collections'
import { type ContentItem, contentIn } from './library'
import type { Locale } from './Locale'

const MINUTE = { label: 'minute', label_plural: 'minutes', abbreviation: 'min' }

export const timeOf = ({ minutes }: ContentItem) => ({ amount: minutes, unit: MINUTE })

const toRecord = (item: ContentItem): ContentRecord => ({
  _id: item.id,
  _type: item.type,
  title: item.title,
  image_source_url: item.picture,
  preview_text: item.preview,
  timeToComplete: timeOf(item),
})

const recordsOf = (locale: Locale, slugs: string[]) => {
  const items = contentIn(locale)
  return slugs.map(slug => toRecord(items.find(each => each.slug === slug)!))
}

export const makeCollections = (locale: Locale): CollectionRecord[] => {
  const { say } = locale
  return [
    {
      _id: 'meals-for-every-day',
      name: say('Meals for every day', 'Comidas para todos los días'),
      description: say('Simple food for the whole family.', 'Comida sencilla para toda la familia.'),
      content_items: recordsOf(locale, [
        'build-your-plate',
        'salmon-salad',
        'five-quick-dinners',
        'chicken-vegetables',
        'three-breakfasts',
        'egg-muffins',
        'vegetables-first',
        'cauliflower-soup',
      ]),
    },
    {
      _id: 'understand-your-numbers',
      name: say('Understand your numbers', 'Entienda sus números'),
      content_items: recordsOf(locale, [
        'measure-your-glucose',
        'what-ketones-tell-you',
        'what-moves-your-fasting-glucose',
        // Twice, as it can happen to editors.
        'measure-your-glucose',
        'understand-your-a1c',
      ]),
    },
    {
      _id: 'calm-and-strength',
      name: say('Calm and strength', 'Calma y fuerza'),
      description: say('For body and mind.', 'Para el cuerpo y la mente.'),
      content_items: recordsOf(locale, [
        'learn-about-zeltolife',
        'a-walk-with-zelto',
        'breathe-for-two-minutes',
        'strength-with-a-chair',
      ]),
    },
    {
      _id: 'something-sweet',
      name: say('Something sweet', 'Algo dulce'),
      content_items: recordsOf(locale, ['dessert-without-sugar', 'berry-cream']),
    },
  ]
}

/** The app shows them from three on. */
const RECOMMENDED: Partial<Record<string, string[]>> = {
  'reversal@example.com': ['know-your-cravings', 'keto-bread', 'a-quiet-evening', 'plan-your-weekend'],
  'spanish@example.com': ['first-shopping-list', 'read-a-food-label', 'why-fewer-carbs'],
  'diabetes@example.com': ['portion-sizes', 'who-is-who'],
}

export const makeRecommendations = (locale: Locale, email: string) => {
  const records = recordsOf(locale, RECOMMENDED[email] ?? [])
  // The server has two forms for this answer.
  return email === 'spanish@example.com' ? { data: records } : records
}
