import { Avatar } from '@zelto/components/people/Avatar'
import { type ComponentProps } from 'react'
import { StoryCard } from './StoryCard'

interface Props extends Pick<ComponentProps<typeof StoryCard>, 'header' | 'description' | 'icon' | 'style'> {
  testimony?: ComponentProps<typeof StoryCard>['title']
  patientInfo?: ComponentProps<typeof StoryCard>['person']
  avatarUrl?: string
}

/** What a patient says of the programme. */
export const PatientTestimony = ({ testimony, patientInfo, avatarUrl, ...card }: Props) => (
  <StoryCard
    {...card}
    title={testimony}
    picture={!!avatarUrl && <Avatar imageUrl={avatarUrl} size="xl" />}
    person={patientInfo}
  />
)
