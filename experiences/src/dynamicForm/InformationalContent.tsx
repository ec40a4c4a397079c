import { Avatar } from '@zelto/components/people/Avatar'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ComponentProps, useEffect, useState } from 'react'
import { Image } from 'react-native'
import { findMessage } from './formRules'
import { generateInterpolationValues } from './interpolation'
import { StoryCard } from './StoryCard'

/** A picture in its own proportions. */
const WidePicture = ({ imageUrl }: { imageUrl: string }) => {
  const [aspectRatio, setAspectRatio] = useState(1.2069)
  useEffect(() => {
    let isLatest = true
    Image.getSize(
      imageUrl,
      (width, height) => isLatest && height > 0 && setAspectRatio(width / height),
      // It keeps the proportions that it has.
      () => {},
    )
    return () => {
      isLatest = false
    }
  }, [imageUrl])
  return <Image source={{ uri: imageUrl }} style={{ width: '100%', aspectRatio }} />
}

const RoundPicture = ({ imageUrl }: { imageUrl: string }) => <Avatar imageUrl={imageUrl} size="xl" />

interface Props extends Pick<ComponentProps<typeof StoryCard>, 'header' | 'icon' | 'style'> {
  /** Keys of messages, as are the description and what tells whose words these are. */
  title?: string
  description?: string | null
  quoterInfo?: string
  imageUrl?: string
  interpolation?: DynamicFormInterpolation
  shouldDisplayImageAsAvatar?: boolean
}

/** A card that informs about something, as a rule with a picture. */
export const InformationalContent = ({
  title,
  description,
  quoterInfo,
  imageUrl,
  interpolation,
  shouldDisplayImageAsAvatar,
  ...card
}: Props) => {
  const message = findMessage(description)
  const Picture = shouldDisplayImageAsAvatar ? RoundPicture : WidePicture
  return (
    <StoryCard
      {...card}
      title={findMessage(title)}
      picture={!!imageUrl && <Picture imageUrl={imageUrl} />}
      description={message && { message, values: generateInterpolationValues({}, interpolation) }}
      person={findMessage(quoterInfo)}
    />
  )
}
