import { type ImageSourcePropType } from 'react-native'

/** What a card shows of an article, a recipe, a food, a message and so on. */
export interface ContentCardItem {
  title?: string
  description?: string
  imageUrl?: ImageSourcePropType
  /** A small picture, shown until the other one has loaded. */
  thumbnailUrl?: ImageSourcePropType
  /** The key of its icon. An unknown one gives the icon of an article. */
  typeIcon?: string
  /** The kind, the brand or the time that it takes. */
  typeInfo?: string
  onPress?: () => void
  /** Which edge of the card fades out. */
  shadeLeft?: boolean
  shadeRight?: boolean
  /** For a chat message: who got it. */
  subType?: 'toUser' | 'fromUser'
  /** Who wrote a message to the user. */
  coachName?: string
  /** Without it no nutrition facts are shown. */
  servingSize?: string
  carbs?: string
  protein?: string
}
