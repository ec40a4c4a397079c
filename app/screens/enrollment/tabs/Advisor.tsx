/*
 * Draws an enrollment advisor from the care team record, with a fallback for a missing name or
 * picture. The biography arrives as one text, which is split into paragraphs with a test ID each.
 */
import { Avatar } from '@zelto/components/people/Avatar'
import { messages } from '@zelto/translations/messages'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { tID } from '@zelto/utils/testId'
import { reportImageError } from '../../../components/pictures/reportImageError'
import { type UserCareTeam } from '../../../store/slices/userCareTeam'

const ENROLLMENT_CARE_TEAM_FULL_NAME_TID = 'Enrollment-care-team-full-name'
const ENROLLMENT_CARE_TEAM_TITLE_TID = 'Enrollment-care-team-title'
/**
 * The paragraph's index is appended, so the first one has "Enrollment-care-team-bio-0".
 */
const ENROLLMENT_CARE_TEAM_BIO_PREFIX = 'Enrollment-care-team-bio-'

/**
 * Each line with text becomes a paragraph: "One.\n\n  Two. " gives "One." and "Two.". Blank lines
 * are dropped before the paragraphs are numbered, so the test IDs have no gaps. A text of spaces
 * alone gives an empty list.
 */
const paragraphsOf = (text: string) =>
  text
    .split('\n')
    .map(line => line.trim())
    .filter(Boolean)

/** An enrollment advisor's picture, name and biography. */
export const Advisor = ({ fullname, photoUrl, operatorBio }: UserCareTeam['permanentCoach']) => (
  <Flex direction="column" gap={3}>
    <Flex direction="column" align="center" gap={1}>
      <Avatar
        size="lg"
        username={fullname ?? ''}
        imageUrl={photoUrl ?? undefined}
        onError={({ nativeEvent }) => reportImageError({ uri: photoUrl! }, nativeEvent.error)}
      />
      <HeadingText
        textAlign="center"
        text={fullname ?? ''}
        testID={tID(ENROLLMENT_CARE_TEAM_FULL_NAME_TID)}
      />
      <BodyText
        weight="light"
        text={messages.enrollmentAdvisorRole}
        testID={tID(ENROLLMENT_CARE_TEAM_TITLE_TID)}
      />
    </Flex>
    {!!operatorBio && (
      <Flex direction="column" gap={1}>
        {paragraphsOf(operatorBio).map((paragraph, index) => (
          <BodyText
            key={index}
            size="large"
            weight="light"
            text={paragraph}
            testID={tID(ENROLLMENT_CARE_TEAM_BIO_PREFIX + index)}
          />
        ))}
      </Flex>
    )}
  </Flex>
)
