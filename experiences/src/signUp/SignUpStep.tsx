import { Form, type FormProps } from '@zelto/components/forms/Form'
import { platformName } from '@zelto/platform/name'
import { type ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { LeadPageHeader } from './LeadPageHeader'

const styles = StyleSheet.create({
  // Fills the page, so that a page which centres its content doesn't move short steps down.
  step: { flexGrow: 1, gap: 24 },
  form: { flexGrow: 1, gap: 24 },
})

/** For the fields of a step. They would otherwise take the free height of the page, and grow. */
export const fieldStyle: ViewStyle = { flexGrow: 0 }

export interface StepProps {
  /** Whether the step has the layout of the app, and not the larger one of websites. The app also runs in browsers. */
  isMobile?: boolean
}

interface Props
  extends
    StepProps,
    Omit<ComponentProps<typeof LeadPageHeader>, 'isMobile'>,
    Pick<FormProps, 'initialValues' | 'validate' | 'onSubmit' | 'children'> {}

/** A step of the sign-up: a heading, and a form with the given children. */
export const SignUpStep = ({ heading, subheading, isMobile = platformName !== 'web', ...form }: Props) => (
  <View style={styles.step}>
    <LeadPageHeader {...{ heading, subheading, isMobile }} />
    <Form {...form} style={styles.form} />
  </View>
)
