import { Avatar } from '@zelto/components/people/Avatar'
import { type ComponentProps } from 'react'
import { StoryCard } from './StoryCard'

interface Props extends Pick<ComponentProps<typeof StoryCard>, 'header' | 'description' | 'icon' | 'style'> {
  /** The words of the patient. */
  testimony?: ComponentProps<typeof StoryCard>['title']
  /** The name of the patient. */
  patientInfo?: ComponentProps<typeof StoryCard>['person']
  avatarUrl?: string
}

/** A card on which a patient says what they think of the programme. */
export const PatientTestimony = ({ testimony, patientInfo, avatarUrl, ...card }: Props) => (
  <StoryCard
    {...card}
    title={testimony}
    picture={!!avatarUrl && <Avatar imageUrl={avatarUrl} size="xl" />}
    person={patientInfo}
  />
)
