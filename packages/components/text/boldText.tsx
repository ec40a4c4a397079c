import { type ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'

const styles = StyleSheet.create({ bold: { fontWeight: '600' } })

/** The values of a message in which a part is bold: "<b>2</b> days". */
export const boldText = { b: (parts: ReactNode) => <Text style={styles.bold}>{parts}</Text> }
