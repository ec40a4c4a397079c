import { type ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'

const styles = StyleSheet.create({ bold: { fontWeight: '600' } })

/** Values for a message with bold parts, such as "<b>2</b> days". */
export const boldText = { b: (parts: ReactNode) => <Text style={styles.bold}>{parts}</Text> }
