import { Form, type FormProps } from '@zelto/components/forms/Form'
import { platformName } from '@zelto/platform/name'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { LeadPageHeader } from './LeadPageHeader'

const styles = StyleSheet.create({
  // All steps begin at the top, also where their page would centre them.
  step: { flexGrow: 1, gap: 24 },
  form: { gap: 24 },
})

export interface StepProps {
  /** Whether it has the layout of phones. */
  isMobile?: boolean
}

interface Props
  extends
    StepProps,
    Omit<ComponentProps<typeof LeadPageHeader>, 'isMobile'>,
    Pick<FormProps, 'initialValues' | 'validate' | 'onSubmit' | 'children'> {}

/** A step of the sign-up: its heading, and a form. */
export const SignUpStep = ({ heading, subheading, isMobile = platformName !== 'web', ...form }: Props) => (
  <View style={styles.step}>
    <LeadPageHeader {...{ heading, subheading, isMobile }} />
    <Form {...form} style={styles.form} />
  </View>
)
