import { ChatIcon } from '@zelto/icons/generatedSvgIcons'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import {
  AudioListenIcon,
  BookmarkIcon,
  CartIcon,
  CommunityIcon,
  FoodIcon,
  RecipeIcon,
  RestaurantIcon,
  StudyIcon,
  TvWatchIcon,
} from '@zelto/icons/svgIcons'
import { primitives } from '@zelto/tokens/primitives'
import { type ContentCardItem } from './ContentCardItem'

const GrayBookmark = () => <BookmarkIcon color={primitives.color.carbonGray600} height={16} />

/** By the `typeIcon` of an item. */
const CAROUSEL_ICONS = new Map<string | undefined, LegacyIcon>([
  ['listen', AudioListenIcon],
  ['watch', TvWatchIcon],
  ['recipe', RecipeIcon],
  ['thirdPartyRecipe', RecipeIcon],
  ['restaurant', RestaurantIcon],
  ['grocery', CartIcon],
])

const LIST_ICONS = new Map<string | undefined, LegacyIcon>([
  ...CAROUSEL_ICONS,
  ['food', FoodIcon],
  ['community', CommunityIcon],
  ['bookmark', GrayBookmark],
  ['chatMessage', ChatIcon],
])

const chooseFrom =
  (icons: typeof LIST_ICONS) =>
  ({ typeIcon }: ContentCardItem) => {
    const Icon = icons.get(typeIcon) ?? StudyIcon
    return <Icon />
  }

/** Returns the icon of a card in a list or in the chat. */
export const chooseIcon = chooseFrom(LIST_ICONS)

/** Returns the icon of a card in a carousel, which has fewer of them. The others are shown as articles. */
export const chooseCarouselIcon = chooseFrom(CAROUSEL_ICONS)
