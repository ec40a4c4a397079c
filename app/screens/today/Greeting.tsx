import { Heading1 } from '@zelto/components/text/textFamily'
import { GutterView } from '@zelto/theme/GutterView'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { getGreeting } from './getGreeting'
import { type SectionProps } from './useSectionLoad'

export const Greeting = ({ allLoaded }: SectionProps) => {
  const greeting = getGreeting(useSelector(selectUser))
  if (!allLoaded || !greeting) return null
  return (
    <GutterView fills={false}>
      <Heading1 message={greeting} />
    </GutterView>
  )
}
