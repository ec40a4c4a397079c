/*
 * Wraps body text in fixed sizes and margins, so that pages using these components space their
 * explanations and headings alike.
 */
import { TessorBody } from '@zelto/components/text/tessorText'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  details: { marginTop: 16, marginBottom: 8 },
  heading: { marginVertical: 8 },
})

// Texts that several pages of the enrollment portal share.

export const Details = ({ children }: { children: ReactNode }) => (
  <TessorBody size="small" lineHeightMultiplier={1.2} style={styles.details}>
    {children}
  </TessorBody>
)

/**
 * This is body text by its looks, so the role is what lets screen readers announce it as a
 * heading.
 */
export const ProgressHeading = ({ children }: { children: ReactNode }) => (
  <TessorBody
    accessibilityRole="header"
    size="small"
    weight="semibold"
    lineHeightMultiplier={1.2}
    style={styles.heading}
  >
    {children}
  </TessorBody>
)
