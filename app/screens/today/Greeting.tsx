import { Heading1 } from '@zelto/components/text/textFamily'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { getGreeting } from './getGreeting'
import { type SectionProps } from './useSectionLoad'

export const Greeting = ({ allLoaded }: SectionProps) => {
  const greeting = getGreeting(useSelector(selectUser))
  return allLoaded && greeting ? <Heading1 message={greeting} /> : null
}
