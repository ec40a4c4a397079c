import { Table, TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { Body, Label } from '@zelto/components/text/textFamily'
import { type EligibilityResponse, type SfDeployment } from '@zelto/wire/insurance'
import { memo, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  getResponseLastCheckedText,
  getResponseReasonCode,
  getResponseReasonText,
  getResponseStatusText,
  NO_DATA,
} from '../coverageReaders'
import { DeploymentLink } from './DeploymentLink'
import { countPages, pageOf } from './historyPages'
import { PageButtons } from './PageButtons'

/** In the order of `cellsOf`. */
const COLUMNS = ['Checked At', 'Deployment', 'Member Id', 'Group Id', 'Status', 'Reason', 'Reason Code']

const CELL_WIDTH = 150
/** On a narrow page cells shrink to this. If that isn't enough, the table scrolls to the side. */
const LEAST_CELL_WIDTH = 110

const styles = StyleSheet.create({
  row: { width: '100%' },
  text: { fontSize: 16 },
  heading: { fontWeight: '700' },
})

const cellsOf = (response: EligibilityResponse, deployments: SfDeployment[] | undefined) => {
  const insurance = response.contained?.find(({ coverage }) => coverage)?.coverage
  return [
    getResponseLastCheckedText(response),
    <DeploymentLink key="deployment" response={response} deployments={deployments} />,
    insurance?.subscriberId?.value || NO_DATA,
    insurance?.grouping?.group?.value || NO_DATA,
    getResponseStatusText(response),
    getResponseReasonText(response),
    getResponseReasonCode(response),
  ]
}

interface Props {
  /** The newest first. */
  eligibilityResponses?: EligibilityResponse[]
  deployments?: SfDeployment[]
}

/** All responses of the insurer, ten to a page. */
export const HistoricalEligibilityResponseTable = memo(
  ({ eligibilityResponses = [], deployments }: Props) => {
    const { tableRowShadedColor } = useTheme()
    const [page, setPage] = useState(0)
    const count = countPages(eligibilityResponses.length)
    // Larger texts need wider cells, or they would stand on top of each other.
    const { fontScale } = useWindowDimensions()
    const cell = { minWidth: LEAST_CELL_WIDTH * fontScale }
    const table = {
      flexGrow: 1,
      minWidth: COLUMNS.length * cell.minWidth,
      maxWidth: COLUMNS.length * CELL_WIDTH * fontScale,
    }
    return (
      <View>
        {/* With the focus on it, the arrow keys scroll it. */}
        <ScrollView horizontal tabIndex={0} contentContainerStyle={table}>
          <Table style={styles.row}>
            <TableRow style={styles.row}>
              {COLUMNS.map(name => (
                <TableCell
                  key={name}
                  role="columnheader"
                  style={cell}
                  value={<Label style={styles.heading}>{name}</Label>}
                />
              ))}
            </TableRow>
            {pageOf(eligibilityResponses, page).map((response, row) => (
              <TableRow
                key={response.id?.value ?? row}
                style={[styles.row, row % 2 === 0 && { backgroundColor: tableRowShadedColor }]}
              >
                {cellsOf(response, deployments).map((value, column) => (
                  <TableCell
                    key={COLUMNS[column]}
                    style={cell}
                    value={typeof value === 'string' ? <Body style={styles.text}>{value}</Body> : value}
                  />
                ))}
              </TableRow>
            ))}
          </Table>
        </ScrollView>
        <PageButtons page={page} count={count} onChange={setPage} />
      </View>
    )
  },
)
