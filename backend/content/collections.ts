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
      content_items: recordsOf(edition, ['plan-your-plate', 'salmon-salad', 'a-quiet-evening']),
    },
  ]
}

/** How many guides each account is recommended. From three on the app shows them. */
const RECOMMENDED = ['plan-your-plate', 'salmon-salad', 'a-quiet-evening']

export const makeRecommendations = (edition: Edition, email: string) => {
  const records = recordsOf(edition, RECOMMENDED)
  return email === 'spanish@example.com' ? { data: records } : records
}
