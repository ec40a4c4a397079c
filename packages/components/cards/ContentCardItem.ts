import { type ImageSourcePropType } from 'react-native'

/** The data of a card, which may show an article, a recipe, a food, a chat message and so on. */
export interface ContentCardItem {
  title?: string
  description?: string
  imageUrl?: ImageSourcePropType
  /** A small version of the picture, shown until `imageUrl` has loaded. */
  thumbnailUrl?: ImageSourcePropType
  /** Chooses the icon: see `typeIcons.tsx`. Unknown values show that of an article. */
  typeIcon?: string
  /** The text beside the icon, such as "Recipe", the brand of a food or the length of a video. */
  typeInfo?: string
  onPress?: () => void
  /** Lets a card in a carousel fade out towards its left edge. Ignored with `shadeRight`, since only one edge can fade. */
  shadeLeft?: boolean
  /** Lets a card in a carousel fade out towards its right edge. */
  shadeRight?: boolean
  /** Only set for chat messages: whether the user received or wrote the message. */
  subType?: 'toUser' | 'fromUser'
  /** The author of a message to the user. */
  coachName?: string
  /** The first of the nutrition facts. Without it none of the three is shown. */
  servingSize?: string
  carbs?: string
  protein?: string
}

export const isChatMessage = ({ subType }: ContentCardItem) => !!subType
