import { Heading1 } from '@zelto/components/text/textFamily'
import { GutterView } from '@zelto/theme/GutterView'
import { useClock } from '@zelto/ui-kit/hooks/useClock'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { getGreeting, type Names } from './getGreeting'
import { type SectionProps } from './useSectionLoad'

export const GreetingHeading = (names: Names) => {
  // An evening's greeting doesn't stand there the next morning.
  useClock(() => new Date().getHours())
  const greeting = getGreeting(names)
  return (
    greeting && (
      <GutterView fills={false}>
        <Heading1 message={greeting} />
      </GutterView>
    )
  )
}

export const Greeting = ({ allLoaded }: SectionProps) => {
  const { nickname, fullName } = useSelector(selectUser)
  return allLoaded && <GreetingHeading {...{ nickname, fullName }} />
}
