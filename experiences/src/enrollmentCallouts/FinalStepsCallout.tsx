import { Callout } from '@zelto/components/notices/Callout'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { isMobile as isPhone } from '../isMobile'

export const FINAL_STEPS_CALLOUT = 'final-steps-callout'

const styles = StyleSheet.create({ callout: { marginVertical: 8 } })

interface Props extends Omit<ComponentProps<typeof Callout>, 'style'> {
  /** Whether this is the phone's app, which may also run in a browser. There the callout has no description. */
  isMobile?: boolean
}

/** A notice that says how far one step of the enrollment is. */
export const FinalStepsCallout = ({ isMobile = isPhone(), description, ...callout }: Props) => (
  <View testID={FINAL_STEPS_CALLOUT} style={styles.callout}>
    <Callout {...callout} description={isMobile ? undefined : description} />
  </View>
)
