import { Heading1 } from '@zelto/components/text/textFamily'
import { GutterView } from '@zelto/theme/GutterView'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { useClock } from '@zelto/ui-kit/hooks/useClock'
import { StyleSheet } from 'react-native'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { getGreeting, type Names } from './getGreeting'
import { type SectionProps } from './useSectionLoad'

// Smaller than other headings of this kind, so that most greetings fit into a line, and more of the day is in view.
const styles = StyleSheet.create({
  greeting: { fontSize: 32, lineHeight: 40 },
  // A second line would push the day's first button out of view.
  lowGreeting: { fontSize: 24, lineHeight: 30 },
})
const GREETING = { style: styles.greeting }
// With the phone's largest letters it is as large as in other windows, or the cards' titles would be larger.
const LOW_GREETING = { style: styles.lowGreeting, maxFontSizeMultiplier: 1.45 }

/** "Good morning, Ana", or nothing for somebody without a name. */
export const GreetingHeading = (names: Names) => {
  // Renders again each hour, so that the greeting fits the time of day.
  useClock(() => new Date().getHours())
  const isLow = useIsLowWindow()
  const greeting = getGreeting(names)
  return (
    greeting && (
      <GutterView fills={false}>
        <Heading1 message={greeting} {...(isLow ? LOW_GREETING : GREETING)} />
      </GutterView>
    )
  )
}

/** The section of Today that greets the patient. */
export const Greeting = ({ allLoaded }: SectionProps) => {
  const { nickname, fullName } = useSelector(selectUser)
  return allLoaded && <GreetingHeading {...{ nickname, fullName }} />
}
