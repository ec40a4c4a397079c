import { ChatIcon } from '@zelto/icons/generatedSvgIcons'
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
import { type ReactElement } from 'react'
import { type ContentCardItem } from './ContentCardItem'

const CAROUSEL_ICONS = new Map<string | undefined, ReactElement>([
  ['listen', <AudioListenIcon />],
  ['watch', <TvWatchIcon />],
  ['recipe', <RecipeIcon />],
  ['thirdPartyRecipe', <RecipeIcon />],
  ['restaurant', <RestaurantIcon />],
  ['grocery', <CartIcon />],
])

const ICONS = new Map([
  ...CAROUSEL_ICONS,
  ['food', <FoodIcon />],
  ['community', <CommunityIcon />],
  ['bookmark', <BookmarkIcon color={primitives.color.carbonGray600} height={16} />],
  ['chatMessage', <ChatIcon />],
])

const article = <StudyIcon />

/** The icon of a card in a list or in the chat. */
export const chooseIcon = ({ typeIcon }: ContentCardItem) => ICONS.get(typeIcon) ?? article

/** A carousel has fewer icons. */
export const chooseCarouselIcon = ({ typeIcon }: ContentCardItem) => CAROUSEL_ICONS.get(typeIcon) ?? article
