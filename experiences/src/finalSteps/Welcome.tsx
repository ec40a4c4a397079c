import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { View } from 'react-native'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'
import { linkTo } from '../linkTo'
import { Details } from './textParts'

interface Props {
  user: EnrollmentContextValue['user']
  showStreamlinedEnrollment: boolean
  /** Opens a page of the portal by its path. */
  pushLink: (path: string) => void
}

/** Greets the applicant by name, if it is known, and explains the page below. */
export const Welcome = ({ user, showStreamlinedEnrollment, pushLink }: Props) => {
  const name = user?.usualName || user?.firstName
  const greeting = useMessageText(name ? messages.welcomeWithName : messages.welcome, { name })
  const explanation = useMessageText(
    showStreamlinedEnrollment ? messages.dashboardInfo : messages.currentlyReviewing,
    { a: linkTo('/enrollment/about-zelto-optional', pushLink) },
  )
  return (
    <View>
      <Heading size={1}>{greeting}</Heading>
      <Details>{explanation}</Details>
    </View>
  )
}
