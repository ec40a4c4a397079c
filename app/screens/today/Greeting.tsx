import { Heading1 } from '@zelto/components/text/textFamily'
import { GutterView } from '@zelto/theme/GutterView'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { getGreeting, type Names } from './getGreeting'
import { type SectionProps } from './useSectionLoad'

export const GreetingHeading = (names: Names) => {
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
