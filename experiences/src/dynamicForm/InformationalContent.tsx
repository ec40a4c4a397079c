import { Avatar } from '@zelto/components/people/Avatar'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ComponentProps, useEffect, useState } from 'react'
import { Image } from 'react-native'
import { findMessage } from './formRules'
import { generateInterpolationValues } from './interpolation'
import { StoryCard } from './StoryCard'

/** The width of a picture divided by its height, until its size is known. */
const DEFAULT_ASPECT_RATIO = 1.2069

/** A picture as wide as the card, with its own proportions. */
const WidePicture = ({ imageUrl }: { imageUrl: string }) => {
  const [aspectRatio, setAspectRatio] = useState(DEFAULT_ASPECT_RATIO)
  useEffect(() => {
    let isCurrent = true
    const onSize = (width: number, height: number) => {
      if (isCurrent && height > 0) setAspectRatio(width / height)
    }
    // If the size can't be read, the proportions stay as they are.
    const onFailure = () => {}
    Image.getSize(imageUrl, onSize, onFailure)
    return () => {
      isCurrent = false
    }
  }, [imageUrl])
  return <Image source={{ uri: imageUrl }} style={{ width: '100%', aspectRatio }} />
}

const RoundPicture = ({ imageUrl }: { imageUrl: string }) => <Avatar imageUrl={imageUrl} size="xl" />

interface Props extends Pick<ComponentProps<typeof StoryCard>, 'header' | 'icon' | 'style'> {
  /** The title, the description and the quoted person are the keys of messages. */
  title?: string
  description?: string | null
  /** Names the person whom the card quotes. */
  quoterInfo?: string
  imageUrl?: string
  /** The links and styles for tags in the description. Placeholders for answers stay empty. */
  interpolation?: DynamicFormInterpolation
  /** Shows the picture small and round. */
  shouldDisplayImageAsAvatar?: boolean
}

/** A card that informs about something or quotes somebody, often with a picture. */
export const InformationalContent = ({
  title,
  description,
  quoterInfo,
  imageUrl,
  interpolation,
  shouldDisplayImageAsAvatar,
  ...cardProps
}: Props) => {
  const message = findMessage(description)
  const Picture = shouldDisplayImageAsAvatar ? RoundPicture : WidePicture
  return (
    <StoryCard
      {...cardProps}
      title={findMessage(title)}
      picture={!!imageUrl && <Picture imageUrl={imageUrl} />}
      description={message && { message, values: generateInterpolationValues({}, interpolation) }}
      person={findMessage(quoterInfo)}
    />
  )
}
