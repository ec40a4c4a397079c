import { type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useTheme } from '../styled'

interface Props extends ViewProps {
  question: ReactNode
  /** One element for each answer, with a `key`. */
  answers: ReactElement[]
  /** The test id that all cells with an answer get. */
  answerTestID?: string
  /** The width of each answer's column. Without it the answers are listed below the question. */
  columnWidth?: number
}

/** The layout of a row in a `RadioChooser`: a question, and its answers in columns or below it. */
export const ChooserRow = ({ question, answers, answerTestID, columnWidth, style, ...rest }: Props) => {
  const theme = useTheme()
  const lineWidth = theme.radioChooserBorderWidth
  const borderColor = theme.radioChooserPrimaryBorderColor
  const bottomLine = { borderBottomWidth: lineWidth, borderColor }

  if (!columnWidth)
    return (
      <View {...rest} style={[bottomLine, styles.list, style]}>
        {question}
        {answers.map(answer => (
          <View key={answer.key} testID={answerTestID}>
            {answer}
          </View>
        ))}
      </View>
    )

  const cell = [bottomLine, { minHeight: theme.radioChooserRowHeight }]
  return (
    <View {...rest} style={[styles.row, style]}>
      <View style={[cell, styles.questionCell]}>{question}</View>
      <View style={[cell, styles.row, { borderLeftWidth: lineWidth, borderRightWidth: lineWidth }]}>
        {answers.map((answer, index) => (
          <View
            key={answer.key}
            testID={answerTestID}
            style={[
              styles.answerCell,
              { width: columnWidth, borderColor, borderLeftWidth: index > 0 ? lineWidth : 0 },
            ]}
          >
            {answer}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingVertical: 12, gap: 12 },
  row: { flexDirection: 'row' },
  questionCell: { flex: 1, justifyContent: 'center' },
  answerCell: { justifyContent: 'center' },
})
