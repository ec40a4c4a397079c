import { Callout } from '@zelto/components/notices/Callout'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { isMobile as isPhone } from '../isMobile'

export const FINAL_STEPS_CALLOUT = 'final-steps-callout'

const styles = StyleSheet.create({ callout: { marginVertical: 8 } })

interface Props extends Omit<ComponentProps<typeof Callout>, 'style'> {
  /** Phones show only the title. */
  isMobile?: boolean
}

/** A notice on one step of the enrollment. */
export const FinalStepsCallout = ({ isMobile = isPhone(), description, ...callout }: Props) => (
  <View testID={FINAL_STEPS_CALLOUT} style={styles.callout}>
    <Callout {...callout} description={isMobile ? undefined : description} />
  </View>
)
