import type { CollectionRecord, ContentRecord } from '@zelto/wire/collections'
import type { Edition } from './Edition'
import { type Piece, piecesIn } from './library'

const MINUTE = { label: 'minute', label_plural: 'minutes', abbreviation: 'min' }

export const timeOf = ({ minutes }: Piece) => ({ amount: minutes, unit: MINUTE })

const toRecord = (piece: Piece): ContentRecord => ({
  _id: piece.id,
  _type: piece.type,
  title: piece.title,
  image_source_url: piece.picture,
  preview_text: piece.preview,
  timeToComplete: timeOf(piece),
})

const recordsOf = (edition: Edition, slugs: string[]) => {
  const pieces = piecesIn(edition)
  return slugs.map(slug => toRecord(pieces.find(each => each.slug === slug)!))
}

export const makeCollections = (edition: Edition): CollectionRecord[] => {
  const { say } = edition
  return [
    {
      _id: 'meals-for-every-day',
      name: say('Meals for every day', 'Comidas para todos los días'),
      description: say('Simple food for the whole family.', 'Comida sencilla para toda la familia.'),
      content_items: recordsOf(edition, [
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
      content_items: recordsOf(edition, [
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
      content_items: recordsOf(edition, [
        'learn-about-zeltolife',
        'a-walk-with-zelto',
        'breathe-for-two-minutes',
        'strength-with-a-chair',
      ]),
    },
    {
      _id: 'something-sweet',
      name: say('Something sweet', 'Algo dulce'),
      content_items: recordsOf(edition, ['dessert-without-sugar', 'berry-cream']),
    },
  ]
}

/** The app shows them from three on. */
const RECOMMENDED: Partial<Record<string, string[]>> = {
  'reversal@example.com': ['know-your-cravings', 'keto-bread', 'a-quiet-evening', 'plan-your-weekend'],
  'spanish@example.com': ['first-shopping-list', 'read-a-food-label', 'why-fewer-carbs'],
  'diabetes@example.com': ['portion-sizes', 'who-is-who'],
}

export const makeRecommendations = (edition: Edition, email: string) => {
  const records = recordsOf(edition, RECOMMENDED[email] ?? [])
  // The server has two forms for this answer.
  return email === 'spanish@example.com' ? { data: records } : records
}
