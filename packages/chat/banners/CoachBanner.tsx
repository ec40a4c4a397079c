import { animationDuration } from '@zelto/platform/animationDuration'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { Avatar } from '@zelto/ui-kit/components/display/Avatar'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type CareTeamMember } from '@zelto/wire/carePlan'
import { useState } from 'react'
import { useNavigate } from '../NavigationContext'
import { REVERSAL_PLAN } from '../reversalPlan'

/** The height of the banner, unless large fonts make it higher. */
export const HEIGHT_OF_BANNER = 80
const ANIMATION_DURATION = 100
const HIDDEN = { height: 0, scaleY: 0 }

// No catalog translates these messages, so they are English in every language, as is the label of the button below.
const ENROLLMENT_ADVISOR = kitMessage('0RcCYt', 'Enrollment Advisor')
const CURRENT_COACH = kitMessage('AbxKVK', 'Current Coach')
const SEE_CARE_TEAM = kitMessage('tCrGJr', 'See care team')

interface Props {
  coach: CareTeamMember
  /** A banner that becomes invisible gives its place to the messages. */
  isVisible: boolean
  /** The person's care plan: `REVERSAL_PLAN`, or another one. */
  planDefinitionName: string
  /** Whether the person is applying for the programme. They then talk to an enrollment advisor. */
  isApplicant?: boolean
}

/** Opens the host's page about the enrollment advisors. */
const AdvisorsButton = () => {
  const navigate = useNavigate()
  return (
    <IconButton
      variant="text"
      name="information-circle"
      accessibilityLabel="Enrollment Care Team"
      onPress={() => navigate('Enrollment Care Team')}
    />
  )
}

/** Opens the host's page about the patient's coach and clinician. */
const CareTeamButton = () => {
  const navigate = useNavigate()
  return <Button variant="text" text={SEE_CARE_TEAM} onPress={() => navigate('Care Plan')} />
}

/**
 * Shows with whom the person is chatting: their coach, or an enrollment advisor. What is beside the name depends on their plan:
 *
 * | person    | on the reversal plan                   | on another plan  |
 * | --------- | -------------------------------------- | ---------------- |
 * | applicant | "Enrollment Advisor", `AdvisorsButton` | `AdvisorsButton` |
 * | patient   | "Current Coach", `CareTeamButton`      | nothing          |
 */
export const CoachBanner = ({ coach, isVisible, planDefinitionName, isApplicant = false }: Props) => {
  const [height, setHeight] = useState(HEIGHT_OF_BANNER)
  const { fullname: fullName, photo_url: photoUrl } = coach
  const isOnReversalPlan = planDefinitionName === REVERSAL_PLAN
  const button = isApplicant ? <AdvisorsButton /> : isOnReversalPlan && <CareTeamButton />
  return (
    <Box.Animated
      initial={HIDDEN}
      animate={isVisible ? { height, scaleY: 1 } : HIDDEN}
      transition={{ duration: animationDuration(ANIMATION_DURATION) }}
      overflow="hidden"
      aria-hidden={!isVisible}
      testID="coach-banner-container"
    >
      <Flex
        direction="column"
        justify="center"
        minHeight={HEIGHT_OF_BANNER}
        paddingHorizontal={2}
        paddingVertical={1}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Flex align="center" justify="space-between" wrap="wrap">
          <FlexItem shrink={1}>
            <Flex align="center" gap={1}>
              {photoUrl && <Avatar user={{ fullName, photoUrl }} size="large" testID="coach-banner-avatar" />}
              <FlexItem shrink={1}>
                <BodyText weight="bold" text={fullName} testID="coach-banner-name" />
                {isOnReversalPlan && (
                  <BodyText color="gray500" text={isApplicant ? ENROLLMENT_ADVISOR : CURRENT_COACH} />
                )}
              </FlexItem>
            </Flex>
          </FlexItem>
          {/* The Tab key would still reach the button of an invisible banner. */}
          {isVisible && button}
        </Flex>
      </Flex>
    </Box.Animated>
  )
}
